import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sute de găuri rotunde și de jgheaburi acoperă stânca plată Belintaș și nimeni nu știe sigur ce înseamnă. Unii văd o hartă a stelelor, alții, temelii ale unor clădiri de lemn sau altare ale zeului trac Sabazios. Platoul e ca o corabie de piatră în Rodopi, lung de vreo trei sute de metri și abrupt din toate părțile. În poveștile satelor din jur, aici s-a oprit până și arca lui Noe.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
    tips: 'De la parcare mergi vreo 30 de minute prin pădure, iar la capăt urci o scară. Vino la răsărit sau la apus și nu te apropia de margine.',
  },
  content: {
    heroSubtitle: 'O corabie de piatră cu puntea găurită',
    fullDescription:
      'Belintaș arată ca o corabie care a așteptat marea atât de mult, că s-a făcut piatră. Urci o scară, ieși pe o stâncă largă și sub picioare ai sute de găuri rotunde, jgheaburi și scobituri mai mari. Pentru unii e o hartă a stelelor, pentru alții, locuri de bârne. Singurul lucru sigur e că cineva s-a străduit mult și că îi plăcea priveliștea.',
  },
};
