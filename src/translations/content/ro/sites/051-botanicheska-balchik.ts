import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La Balcic, cactuși mai înalți decât omul cresc sub cerul liber, deasupra mării, de parcă cineva a greșit continentul. Grădina e a Universității din Sofia și stă din 1955 pe terasele din jurul palatului reginei Maria. Are peste trei mii de specii de plante, alei cu trandafiri, o grădină de apă și copaci bătrâni aduși din țări îndepărtate. În mai înfloresc lalelele și irișii, iar toamna aleile se fac aurii.',
    workingHours: '08:00–20:00 (vara), 08:30–17:00 (iarna)',
    admission: 'Inclusă în biletul Palatului',
  },
  content: {
    heroSubtitle: 'Cactuși cu priveliște mai bună decât a noastră',
    fullDescription:
      'Aici poți străbate patru continente fără să arăți pașaportul. Mexicul e pe terasa însorită, China, la umbră, iar Mediterana miroase pe scări. Tăblițele au nume latinești, dar plantele nu se supără dacă le spui „aia cu coadă”. Doar nu întreba cactusul cu degetul.',
  },
};
