export type MapFrameProps = {
  /** A complete HTML page. */
  page: string;
  label: string;
};
