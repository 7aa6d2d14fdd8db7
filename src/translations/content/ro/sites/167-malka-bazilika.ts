import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'În Mica Bazilică din Plovdiv, cerbii beau apă lângă baptisteriu, iar porumbeii se așază pe marginea vaselor. Mozaicurile sunt din secolul al V-lea și au fost găsite în 1988, când se săpa pentru un bloc. O inscripție îl pomenește pe donatorul care a plătit podeaua și așa ajunge la noi mulțumirea lui. Biserica e mică și liniștită și se vede ușor cu copii.',
    workingHours: '10:00–18:00 (mar–dum)',
    admission: '6 leve (3 €)',
    tips: 'Marea Bazilică episcopală e la vreo zece minute de mers și adesea e un bilet comun. Privește baptisteriul de aproape: acolo sunt cerbii.',
  },
  content: {
    heroSubtitle: 'Cerbi la adăpat în mijlocul cartierului',
    fullDescription:
      'Printre blocuri e o cutie de sticlă și beton, iar în ea, o dimineață tăcută din secolul al V-lea. Cerbii beau apă, porumbeii se oglindesc, iar lângă ei se împletesc panglici și rozete. Mica Bazilică încape într-o singură privire, de aceea o vezi fără grabă. Aici nu te doare gâtul, doar îți vine să vorbești în șoaptă.',
  },
};
