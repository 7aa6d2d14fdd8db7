import type { NamesOf } from '../names';

export const myths: NamesOf<'myths'> = {
  places: {
    'nos-kaliakra': { region: 'Dobrogea' },
    begliktash: { region: 'Strandzha' },
  },
  creatures: {
    zmey: { nameBg: 'Zmeu' },
    lamya: { nameBg: 'Lamie' },
    samodiva: { nameBg: 'Samodiva (zână a pădurii)' },
    karakondjul: { nameBg: 'Karakondjul' },
    talasam: { nameBg: 'Talasam (stafie)' },
    vampir: { nameBg: 'Vampir (obur)' },
    yuda: { nameBg: 'Yuda' },
    'sura-lamia': { nameBg: 'Lamia sură' },
    zmeyitsa: { nameBg: 'Zmeoaică' },
    hala: { nameBg: 'Hala (balaurul furtunii)' },
    bolyarin: { nameBg: 'Duhul boierului' },
    hades: { nameBg: 'Hades' },
    'cherniq-starec': { nameBg: 'Bătrânul în negru' },
    nav: { nameBg: 'Nav (suflet fără odihnă)' },
  },
  items: {
    'lirata-na-orfey': { nameBg: 'Lira lui Orfeu' },
    'mechut-na-krali-marko': { nameBg: 'Buzduganul Crăișorului Marko' },
    'amulet-madarski-konnik': { nameBg: 'Amuleta Călărețului din Madara' },
    'chesankov-nozhche': { nameBg: 'Cuțitaș frecat cu usturoi' },
    'oganyat-na-perperikon': { nameBg: 'Focul de la Perperikon' },
    'samodivska-riza': { nameBg: 'Cămașă de samodivă' },
    'zhiva-voda': { nameBg: 'Apă vie' },
    'martva-voda': { nameBg: 'Apă moartă' },
    'vampirski-kol': { nameBg: 'Țăruș pentru vampiri' },
    'yudino-ogledalo': { nameBg: 'Oglinda yudei' },
    'zduhachov-poyas': { nameBg: 'Brâul zduhaciului' },
    'navyashka-lyulka': { nameBg: 'Leagănul navului' },
  },
  cards: {
    'myth-evridika': { name: 'Euridice' },
    'myth-dionysus': { name: 'Dionisos' },
    'myth-krali-marko': { name: 'Krali Marko' },
    'myth-hitar-petar': { name: 'Hitar Petar' },
    'myth-nastardin': { name: 'Nastradin Hogea' },
  },
  figures: {
    'narodni-prikazki': 'Povești populare',
  },
};
