import type { NamesOf } from '../names';

export const myths: NamesOf<'myths'> = {
  places: {
    'nos-kaliakra': { region: 'Δοβρουτσά' },
    begliktash: { region: 'Στράντζα' },
  },
  creatures: {
    zmey: { nameBg: 'Δράκος' },
    lamya: { nameBg: 'Λάμια' },
    samodiva: { nameBg: 'Νεράιδα' },
    karakondjul: { nameBg: 'Καρακοντζούλ' },
    talasam: { nameBg: 'Στοιχειό' },
    vampir: { nameBg: 'Βρικόλακας (Όμπουρ)' },
    yuda: { nameBg: 'Γιούντα' },
    'sura-lamia': { nameBg: 'Γκρίζα Λάμια' },
    zmeyitsa: { nameBg: 'Δράκαινα' },
    hala: { nameBg: 'Χάλα' },
    bolyarin: { nameBg: 'Πνεύμα του βογιάρου' },
    hades: { nameBg: 'Άδης' },
    'cherniq-starec': { nameBg: 'Ο Μαύρος Γέροντας' },
    nav: { nameBg: 'Ναβ (ανήσυχο πνεύμα)' },
  },
  items: {
    'lirata-na-orfey': { nameBg: 'Η λύρα του Ορφέα' },
    'mechut-na-krali-marko': { nameBg: 'Το ρόπαλο του Κράλι Μάρκο' },
    'amulet-madarski-konnik': { nameBg: 'Το φυλαχτό του Ιππέα της Μαντάρα' },
    'chesankov-nozhche': { nameBg: 'Το μαχαιράκι του σκόρδου' },
    'oganyat-na-perperikon': { nameBg: 'Η φωτιά του Περπερικόν' },
    'samodivska-riza': { nameBg: 'Το πουκάμισο της νεράιδας' },
    'zhiva-voda': { nameBg: 'Αθάνατο νερό' },
    'martva-voda': { nameBg: 'Νεκρό νερό' },
    'vampirski-kol': { nameBg: 'Παλούκι για βρικόλακες' },
    'yudino-ogledalo': { nameBg: 'Ο καθρέφτης της Γιούντα' },
    'zduhachov-poyas': { nameBg: 'Η ζώνη του ζντουχάτς' },
    'navyashka-lyulka': { nameBg: 'Η κούνια του Ναβ' },
  },
  cards: {
    'myth-evridika': { name: 'Ευρυδίκη' },
    'myth-dionysus': { name: 'Διόνυσος' },
    'myth-krali-marko': { name: 'Κράλι Μάρκο' },
    'myth-hitar-petar': { name: 'Χιτάρ Πέταρ' },
    'myth-nastardin': { name: 'Ναστραντίν Χότζα' },
  },
  figures: {
    'narodni-prikazki': 'Λαϊκά παραμύθια',
  },
};
