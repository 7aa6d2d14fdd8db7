/**
 * The sites whose visit counts for the place of a card. One visit is enough. Some places have no site of their own, and
 * use sites with the same history.
 */
export const PLACE_SLUG_TO_NTO_IDS: Readonly<Record<string, readonly number[]>> = {
  trigrad: [118],
  perperikon: [55],
  kazanlak: [56, 91],
  pliska: [123, 124],
  madara: [121, 122],
  preslav: [125, 126],
  ohrid: [125, 126],
  tsarevets: [25],
  'veliko-tarnovo': [25, 26, 27],
  bansko: [2, 3, 4, 5],
  kotel: [97],
  'karlovo-levski': [97],
  kalofer: [98],
  kozloduy: [37],
  koprivshtitsa: [103, 143],
  panagyurishte: [82],
  oborishte: [81],
  batak: [85, 104],
  sopot: [95],
  svishtov: [28],
  'cherni-vrah': [161],
  plovdiv: [91, 93],
  petrich: [11, 12],
  rila: [64, 65, 66],
};
