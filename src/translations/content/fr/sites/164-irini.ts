import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Irène, c’est-à-dire « paix » : ainsi s’appelle la femme dont le portrait de mosaïque regarde depuis le sol d’une maison de l’Antiquité tardive, à Plovdiv. La demeure était grande, avec une cour, une fontaine et des chambres d’hôtes, et donnait sur la rue principale de Philippopolis. Elle est aujourd’hui sous un boulevard, et l’on y descend par le passage souterrain. Au-dessus des têtes passent des voitures ; ici, c’est le IVe siècle.',
    workingHours: '09:00–18:00 (mar–dim)',
    admission: 'Billet au guichet du passage souterrain',
    tips: 'Cherche l’entrée dans le passage souterrain Arheologuitcheski. Avec les deux basiliques, cela fait une belle promenade rien qu’en mosaïques, trois heures environ.',
  },
  content: {
    heroSubtitle: 'La femme qui attend sous le boulevard',
    fullDescription:
      'Tu descends dans le passage souterrain pour traverser un boulevard, et tu rencontres une femme aux grands yeux qui t’attend depuis seize siècles. Son nom est écrit à côté : Irène, « paix » en grec. Était-ce la maîtresse de maison, ou un simple bon vœu aux invités, personne ne le sait. Autour d’elle se devinent des pièces, une cour et une rue où des chars cahotaient jadis.',
  },
};
