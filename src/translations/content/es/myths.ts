import type { NamesOf } from '../names';

export const myths: NamesOf<'myths'> = {
  places: {
    'nos-kaliakra': { region: 'Dobruja' },
    begliktash: { region: 'Strandzha' },
  },
  creatures: {
    zmey: { nameBg: 'Zmey (dragón)' },
    lamya: { nameBg: 'Lamia' },
    samodiva: { nameBg: 'Samodiva (ninfa del bosque)' },
    karakondjul: { nameBg: 'Karakondjul' },
    talasam: { nameBg: 'Talasam (espectro)' },
    vampir: { nameBg: 'Vampiro (obur)' },
    yuda: { nameBg: 'Yuda' },
    'sura-lamia': { nameBg: 'Lamia gris' },
    zmeyitsa: { nameBg: 'Dragona' },
    hala: { nameBg: 'Hala (bestia de las tormentas)' },
    bolyarin: { nameBg: 'Espíritu del boyardo' },
    hades: { nameBg: 'Hades' },
    'cherniq-starec': { nameBg: 'El anciano de negro' },
    nav: { nameBg: 'Nav (alma en pena)' },
  },
  items: {
    'lirata-na-orfey': { nameBg: 'La lira de Orfeo' },
    'mechut-na-krali-marko': { nameBg: 'La maza de Krali Marko' },
    'amulet-madarski-konnik': { nameBg: 'El amuleto del Jinete de Madara' },
    'chesankov-nozhche': { nameBg: 'Cuchillito untado de ajo' },
    'oganyat-na-perperikon': { nameBg: 'El fuego de Perperikon' },
    'samodivska-riza': { nameBg: 'Camisa de samodiva' },
    'zhiva-voda': { nameBg: 'Agua viva' },
    'martva-voda': { nameBg: 'Agua muerta' },
    'vampirski-kol': { nameBg: 'Estaca para vampiros' },
    'yudino-ogledalo': { nameBg: 'Espejo de la yuda' },
    'zduhachov-poyas': { nameBg: 'Cinturón del zduhach' },
    'navyashka-lyulka': { nameBg: 'Cuna del nav' },
  },
  cards: {
    'myth-evridika': { name: 'Eurídice' },
    'myth-dionysus': { name: 'Dioniso' },
    'myth-krali-marko': { name: 'Krali Marko' },
    'myth-hitar-petar': { name: 'Hitar Petar' },
    'myth-nastardin': { name: 'Nasreddin Hodja' },
  },
  figures: {
    'narodni-prikazki': 'Cuentos populares',
  },
};
