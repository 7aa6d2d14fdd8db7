import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Les artisans de Sliven qui font des fusils et tissent le drap vivaient dans des maisons comme celle-ci. Sous le large avant-toit, un atelier, un cellier, une pièce à banquettes et une galerie avec vue sur les Pierres bleues. Les objets sont rangés par saisons et par coutumes, si bien que la visite traverse une année entière de la vie de la famille. On voit bien aussi comment la ville d’artisans devient la première ville d’usines du pays.',
    admission: '3 leva / 1,50 leva étudiants',
    tips: 'La fabrique textile de Dobri Jeliazkov est à une courte promenade. Pour la fin, garde le télésiège de Karandila, si le temps est clair.',
  },
  content: {
    heroSubtitle: 'Une maison où l’on tisse et où l’on forge',
    fullDescription:
      'Sliven est une ville de haïdouks et d’artisans, et à la maison les uns comme les autres enlèvent leurs chaussures. Cette maison montre l’autre face des légendes : qui pétrit le pain, qui berce l’enfant, où sèchent les herbes et que faire quand le drap ne suffit pas. Tu passes de la pièce d’hiver à la galerie et tu sens comme toute la maison tournait avec l’année.',
  },
};
