import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La forteresse d’Ovetch occupe un plateau de pierre à pic au-dessus de Provadia, qu’on atteint par un pont de bois au-dessus d’un gouffre. Les premiers murs sont de l’Antiquité tardive, mais sa vraie force vient avec le Second Empire bulgare, quand il y a ici un métropolite, des logements et des entrepôts pour un long siège. Le puits s’enfonce de dizaines de mètres dans la roche, et un étroit escalier descend en cachette vers la ville. En 1388, la forteresse passe aux mains d’Ali Pacha, par la ruse et non par l’assaut, au dire des chroniqueurs.',
    workingHours: 'Avril–octobre : tous les jours 09:00–18:00. Novembre–mars : 09:00–17:00.',
    admission: '4 leva (2 €)',
    tips: 'Monte par l’escalier de pierre depuis la ville, si tes jambes tiennent, ou en voiture jusqu’à l’entrée nord. Le bord n’a pas de garde-corps partout, tiens les enfants par la main.',
  },
  content: {
    heroSubtitle: 'Une forteresse où l’on arrive par un pont',
    fullDescription:
      'Provadia vit en bas, et Ovetch regarde d’en haut, d’un plateau aux parois si droites que les bâtisseurs n’ont presque rien eu à ajouter. Un pont de bois te fait passer le gouffre à sec. Au-delà, il y a des rues, des églises et un puits où le regard coule avant de trouver le fond.',
  },
};
