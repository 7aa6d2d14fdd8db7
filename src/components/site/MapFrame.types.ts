export type MapFrameProps = {
  /** The whole page, as HTML. */
  page: string;
  label: string;
};
