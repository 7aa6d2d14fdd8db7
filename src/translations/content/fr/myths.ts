import type { NamesOf } from '../names';

export const myths: NamesOf<'myths'> = {
  places: {
    'nos-kaliakra': { region: 'Dobroudja' },
    begliktash: { region: 'Strandja' },
  },
  creatures: {
    zmey: { nameBg: 'Zmeï (dragon)' },
    lamya: { nameBg: 'Lamia' },
    samodiva: { nameBg: 'Samodiva (nymphe des bois)' },
    karakondjul: { nameBg: 'Karakondjoul' },
    talasam: { nameBg: 'Talassam (spectre)' },
    vampir: { nameBg: 'Vampire (obour)' },
    yuda: { nameBg: 'Youda' },
    'sura-lamia': { nameBg: 'Lamia grise' },
    zmeyitsa: { nameBg: 'Dragonne' },
    hala: { nameBg: 'Hala (bête des tempêtes)' },
    bolyarin: { nameBg: 'Esprit du boyard' },
    hades: { nameBg: 'Hadès' },
    'cherniq-starec': { nameBg: 'Le Vieillard en noir' },
    nav: { nameBg: 'Nav (âme sans repos)' },
  },
  items: {
    'lirata-na-orfey': { nameBg: 'La lyre d’Orphée' },
    'mechut-na-krali-marko': { nameBg: 'La masse d’armes de Krali Marko' },
    'amulet-madarski-konnik': { nameBg: 'L’amulette du Cavalier de Madara' },
    'chesankov-nozhche': { nameBg: 'Petit couteau frotté d’ail' },
    'oganyat-na-perperikon': { nameBg: 'Le feu de Perperikon' },
    'samodivska-riza': { nameBg: 'Chemise de samodiva' },
    'zhiva-voda': { nameBg: 'Eau vive' },
    'martva-voda': { nameBg: 'Eau morte' },
    'vampirski-kol': { nameBg: 'Pieu à vampire' },
    'yudino-ogledalo': { nameBg: 'Miroir de la youda' },
    'zduhachov-poyas': { nameBg: 'Ceinture du zdouhatch' },
    'navyashka-lyulka': { nameBg: 'Berceau du nav' },
  },
  cards: {
    'myth-evridika': { name: 'Eurydice' },
    'myth-dionysus': { name: 'Dionysos' },
    'myth-krali-marko': { name: 'Krali Marko' },
    'myth-hitar-petar': { name: 'Hitar Petar' },
    'myth-nastardin': { name: 'Nasreddine Hodja' },
  },
  figures: {
    'narodni-prikazki': 'Contes populaires',
  },
};
