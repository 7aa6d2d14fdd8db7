import type { NamesOf } from '../names';

export const myths: NamesOf<'myths'> = {
  places: {
    'nos-kaliakra': { region: 'Dobrudzha' },
    begliktash: { region: 'Strandzha' },
  },
  creatures: {
    zmey: { nameBg: 'Zmey (Dragon)' },
    lamya: { nameBg: 'Lamya (Hydra)' },
    samodiva: { nameBg: 'Samodiva (Wood Nymph)' },
    karakondjul: { nameBg: 'Karakondjul (Night Demon)' },
    talasam: { nameBg: 'Talasam (Phantom)' },
    vampir: { nameBg: 'Vampire (Obur)' },
    yuda: { nameBg: 'Yuda (Dark Fairy)' },
    'sura-lamia': { nameBg: 'Sura Lamia (Sea Serpent)' },
    zmeyitsa: { nameBg: 'Zmeyitsa (She-Dragon)' },
    hala: { nameBg: 'Hala (Storm Beast)' },
    bolyarin: { nameBg: 'Boyar Spirit' },
    hades: { nameBg: 'Hades' },
    'cherniq-starec': { nameBg: 'The Black Elder' },
    nav: { nameBg: 'Nav (Restless Spirit)' },
  },
  items: {
    'lirata-na-orfey': { nameBg: 'Lyre of Orpheus' },
    'mechut-na-krali-marko': { nameBg: 'Mace of Krali Marko' },
    'amulet-madarski-konnik': { nameBg: 'Amulet of the Madara Horseman' },
    'chesankov-nozhche': { nameBg: 'Garlic Knife' },
    'oganyat-na-perperikon': { nameBg: 'Fire of Perperikon' },
    'samodivska-riza': { nameBg: "Samodiva's Garment" },
    'zhiva-voda': { nameBg: 'Living Water' },
    'martva-voda': { nameBg: 'Dead Water' },
    'vampirski-kol': { nameBg: 'Vampire Stake' },
    'yudino-ogledalo': { nameBg: "Yuda's Mirror" },
    'zduhachov-poyas': { nameBg: "Zduhach's Belt" },
    'navyashka-lyulka': { nameBg: "Navyak's Cradle" },
  },
  cards: {
    'myth-evridika': { name: 'Eurydice' },
    'myth-dionysus': { name: 'Dionysus' },
    'myth-krali-marko': { name: 'Krali Marko' },
    'myth-hitar-petar': { name: 'Hitar Petar' },
    'myth-nastardin': { name: 'Nasreddin Hodja' },
  },
  figures: {
    'narodni-prikazki': 'Folk Tales',
  },
};
