import type { NamesOf } from '../names';

export const cards: NamesOf<'cards'> = {
  cards: {
    kubrat: { nameBg: 'Χαν Κουβράτ' },
    tervel: { nameBg: 'Χαν Τέρβελ' },
    omurtag: { nameBg: 'Χαν Ομουρτάγκ' },
    'boris-pokrastitel': { nameBg: 'Πρίγκιπας Βόρης Α΄' },
    'patriarch-evtimiy': { nameBg: 'Πατριάρχης Ευθύμιος' },
    'bonus-kaloyan': { nameBg: 'Η Μάχη της Αδριανούπολης' },
    'bonus-rayna': { nameBg: 'Η σημαία της Σαμάρας' },
    sofroniy: { nameBg: 'Σωφρόνιος της Βράτσας' },
    'hadji-dimitar': { nameBg: 'Χατζή Δημήτρης' },
    'stefan-karadja': { nameBg: 'Στέφαν Καρατζά' },
    karavelov: { nameBg: 'Λιούμπεν Καραβέλοφ' },
    benkovski: { titleBg: 'Η ιπτάμενη ομάδα' },
    rayna: { titleBg: 'Η σημαιοφόρος' },
    'bonus-april': { nameBg: 'Η Εξέγερση του Απριλίου' },
    smirnenski: { nameBg: 'Χρίστο Σμιρνένσκι', titleBg: 'Ο ποιητής της εξέγερσης' },
    debelyanov: { nameBg: 'Ντίμτσο Ντεμπελιάνοφ', titleBg: 'Ο σιωπηλός ελεγειακός' },
    yavorov: { nameBg: 'Πέγιο Γιάβοροφ', titleBg: 'Ο καταραμένος ποιητής' },
    saedinenie: { nameBg: 'η Ένωση της Βουλγαρίας' },
  },
  series: {},
  rarities: {
    common: { labelBg: 'Κοινή' },
    uncommon: { labelBg: 'Ασυνήθιστη' },
    rare: { labelBg: 'Σπάνια' },
    epic: { labelBg: 'Επική' },
    legendary: { labelBg: 'Θρυλική' },
  },
  types: {},
  eras: {},
};
