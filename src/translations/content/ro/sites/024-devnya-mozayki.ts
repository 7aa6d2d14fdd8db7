import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Gorgona Medusa te privește de pe podea, iar șerpii din părul ei sunt din pietricele nu mai mari decât o unghie. Muzeul din Devnia e construit exact peste casa romană ale cărei mozaicuri le arată. Casa era în Marcianopolis, oraș căruia împăratul Traian îi dă numele surorii lui, Marciana. Lângă Medusa sunt Zeus și Antiope, Ganimede cu vulturul și împletituri în roșu, alb și cenușiu în care ochiul se rătăcește.',
    workingHours: 'Vara: 09:00–17:00 (zilnic), Iarna: 09:00–17:00 (lun–vin)',
    admission: '6 leve (3 €) / 3 leve (1,50 €) elevi',
    tips: 'Privește mozaicurile de pe pasarela de sus: de acolo chipurile se leagă cel mai bine. În apropiere sunt izvoarele carstice din care se hrănește râul Devnia.',
  },
  content: {
    heroSubtitle: 'Covoare care nu se bat',
    fullDescription:
      'Închipuie-ți o podea din sute de mii de pietricele și, pe ea, copii romani desculți, care n-au lustruit-o niciodată cu ciorapii. Casa a dispărut, dar podeaua e la locul ei și încă spune mituri. Fă un tur de sus și unul de aproape: întâi se vede imaginea, apoi răbdarea.',
  },
};
