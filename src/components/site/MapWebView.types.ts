export type MapWebViewProps = {
  /** A complete HTML page. */
  page: string;
  label: string;
};
