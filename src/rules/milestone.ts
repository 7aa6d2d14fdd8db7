/** The first year or century that a stage's Bulgarian subtitle names: "1837", "XVIII". Heights are no years. */
export const milestoneOf = (subtitle = ''): string | undefined =>
  /\d{3,4}(?= г)|[IVX]+(?=(–[IVX]+)? в\.(?! пр))/.exec(subtitle)?.[0];
