import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le monastère de Glojené se tient au bord d’un rocher comme une petite forteresse d’où l’on voit le Balkan en vagues. La tradition le relie au prince de Kiev Gueorgui Gloj, qui trouva refuge dans ces lieux au XIIIe siècle avec l’icône de son patron, saint Georges. Deux fois on la porta dans la vallée, et deux fois elle revint toute seule sur le rocher, jusqu’à ce que les gens comprennent où bâtir. Levski s’est caché ici, et l’on montre encore la sortie secrète sous le plancher. Les bâtiments sont bas, en bois et chaleureux, et la cour est grande comme un jardin.',
    admission: 'Gratuit',
    tips: 'La route de Glojené est étroite et raide : roule lentement ou monte à pied par le sentier balisé, environ une heure et demie. Le soir, les nuages passent sous le monastère.',
  },
  content: {
    heroSubtitle: 'Un nid d’aigle avec une veilleuse',
    fullDescription:
      'Le monastère de Glojené est bâti là où une personne normale n’aurait planté qu’un drapeau. Le rocher s’arrête net, les galeries de bois se penchent au-dessus, et les nuages passent parfois sous la cour. L’endroit est petit, donc tout est proche : l’église, la fontaine, le chat, le gouffre. Si tu entends des pas sous le plancher, ne t’inquiète pas. La tradition dit qu’il y a là une sortie secrète.',
  },
};
