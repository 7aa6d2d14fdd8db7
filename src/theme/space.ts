export const space = { xs: 4, s: 8, m: 12, l: 16, xl: 20, xxl: 28 } as const;

export const radius = {
  chip: 10,
  input: 12,
  card: 14,
  prize: 18,
  dialog: 20,
  sheet: 24,
  round: 999,
} as const;

/** One column in wide windows; account screens are narrower. */
export const column = { wide: 600, narrow: 480 } as const;

/** The least height of whatever can be pressed. */
export const touch = 48;
