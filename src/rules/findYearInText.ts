/** The first year or century in a Bulgarian text, such as "1837" or "XVIII". Heights such as "2914 м" are skipped. */
export const findYearInText = (subtitle = ''): string | undefined =>
  /\d{3,4}(?= г)|[IVX]+(?=(–[IVX]+)? в\.(?! пр))/.exec(subtitle)?.[0];
