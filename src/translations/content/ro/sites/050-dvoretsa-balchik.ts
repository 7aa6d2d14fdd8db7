import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Regina Maria a României alege malul abrupt de la Balcic pentru refugiul ei de vară, în anii '20 ai secolului al XX-lea. În loc de palat își ridică o vilă albă cu minaret și îi zice „Cuibul liniștit”, iar în jur așază cișmele, un paraclis, o cascadă și terase de piatră care coboară până la mare. Regina dorește ca inima să-i rămână aici și ea chiar se odihnește o vreme în paraclisul Stella Maris.",
    workingHours: '08:00–20:00 (vara), 08:30–17:00 (iarna)',
    admission: '10 leve (5 €), 3 leve (1,50 €) copii',
    tips: 'Intră pe sus și coboară: așa, cascada și marea apar la urmă. Grădina botanică e în același loc; fă-ți timp 2–3 ore.',
  },
  content: {
    heroSubtitle: 'O regină alege malul cel mai liniștit',
    fullDescription:
      'Scările de piatră coboară spre mare, dar te tot abat din drum: întâi o cișmea, apoi un podeț, apoi o bancă pe care trebuie neapărat să te așezi. Așa e gândit. Regina Maria nu vrea un palat de paradă, ci un loc unde și coroana se poate lăsa în cuier. La apă ajungi, doar că mai târziu.',
  },
};
