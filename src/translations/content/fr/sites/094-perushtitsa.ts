import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Perouchtitsa se bat jusqu’au bout au printemps 1876, et le musée garde les noms de ceux qui ont préféré la mort à la captivité. Le plus connu est Kotcho Tchestimenski, chanté par Vazov dans « L’Épopée des oubliés ». Le récit va de l’école où enseignait Petar Bonev à l’église de l’Archange-Michel, dont les murs portent encore les traces des obus.',
    admission: '2 leva / 1 lev étudiants',
  },
  content: {
    heroSubtitle: 'La ville d’un cordonnier qui ne plie pas',
    fullDescription:
      'En 1876, Perouchtitsa a une école, une église neuve et des gens décidés à vivre libres, ne serait-ce que quelques jours. Quand il n’y a plus de salut, les défenseurs s’enferment dans l’église de l’Archange-Michel. Le musée parle d’eux sans grands mots : avec un vêtement, un fusil, un cahier, une lettre. Va ensuite jusqu’à l’église, quelques rues plus haut. On a laissé ses murs tels qu’ils étaient.',
  },
};
