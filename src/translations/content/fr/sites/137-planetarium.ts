import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le plus grand planétarium de Bulgarie est sous une coupole, à Smolian, et un ciel de milliers d’étoiles s’y lève. Le conférencier retourne le temps, montre les constellations que tu verras dehors cette nuit et fait tourner la Terre jusqu’à ce que tous s’agrippent à leur siège. Il a ouvert dans les années 1970, mais aujourd’hui encore les enfants en sortent sans un mot. La montagne alentour est sombre, et le vrai ciel fait une digne deuxième séance.',
    workingHours: 'Séances : lun–sam 15:00, dim 11:00 et 15:00',
    admission: '6 leva (3 €)',
    tips: 'Vérifie l’heure de la séance et viens dix minutes plus tôt : après le début, on n’entre plus. Le soir, sors de la ville et cherche les constellations qu’on t’a montrées.',
  },
  content: {
    heroSubtitle: 'La nuit à heure fixe, à trois heures de l’après-midi',
    fullDescription:
      'À Smolian, la nuit commence à l’heure annoncée. La porte se ferme, les lampes s’éteignent, et sous la coupole se lèvent des milliers d’étoiles. Le conférencier montre où est la Polaire, fait tourner le ciel d’un bouton, et en une minute passe toute une nuit. Dehors, il fait encore jour, et tu ressors en plissant les yeux, avec des questions qui ne te venaient pas ce matin.',
  },
};
