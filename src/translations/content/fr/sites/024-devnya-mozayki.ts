import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La gorgone Méduse te regarde depuis le sol, et les serpents de ses cheveux sont faits de petits cubes pas plus gros qu’un ongle. Le musée de Devnia est construit juste au-dessus de la maison romaine dont il montre les mosaïques. Elle se trouvait à Marcianopolis, ville à laquelle l’empereur Trajan a donné le nom de sa sœur Marciana. Près de Méduse, Zeus et Antiope, Ganymède avec l’aigle, et des entrelacs rouges, blancs et gris où l’œil se perd.',
    workingHours: 'Été : 09:00–17:00 (tous les jours), Hiver : 09:00–17:00 (lun–ven)',
    admission: '6 leva (3 €) / 3 leva (1,50 €) élèves',
    tips: 'Regarde les mosaïques depuis la passerelle du haut : c’est de là que les images s’assemblent le mieux. Les sources karstiques qui nourrissent la Devnia sont tout près.',
  },
  content: {
    heroSubtitle: 'Des tapis qu’on ne bat pas',
    fullDescription:
      'Imagine un sol de centaines de milliers de petites pierres et, dessus, des enfants romains pieds nus qui ne l’ont jamais fait briller avec leurs chaussettes. La maison a disparu, mais le sol est à sa place et raconte encore des mythes. Fais un tour d’en haut, un tour de près : on voit d’abord l’image, puis la patience.',
  },
};
