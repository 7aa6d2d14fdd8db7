import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Elin Pelin se naște la Bailovo și își umple povestirile cu oameni pe care îi știe pe nume. Casa memorială e modestă, cu o curte, un hambar și odaia în care învățătorul Dimităr Ivanov își scrie primele întâmplări. Ușile joase și banca veche de școală îi fac pe cei mari să se aplece, iar pe cei mici, să întrebe de Pijo și Pendo. În jur e același câmp pe care râd și plâng personajele lui.',
    admission: '2 leve / 1 levă elevi și studenți',
    tips: 'Ia „Ian Bibiian” pentru copii și citește un capitol pe banca din curte. Satul e la vreo 50 km de Sofia.',
  },
  content: {
    heroSubtitle: 'Satul în care personajele se așază lângă tine',
    fullDescription:
      'La Bailovo sunt un hambar, o odaie joasă și un câmp care pare cunoscut, chiar dacă vii pentru prima dată. Orice bulgar l-a citit. Aici s-a născut Elin Pelin, care știa să te facă să râzi cu un cuvânt și să te întristeze cu următorul. Casa e mică și tocmai de aceea îți închipui ușor cum tot ce se aude lângă sobă ajunge direct în carnet.',
  },
};
