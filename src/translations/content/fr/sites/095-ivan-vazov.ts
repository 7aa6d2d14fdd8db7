import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Ivan Vazov naît dans cette maison de Sopot et rencontre, encore enfant, les gens qui entreront plus tard dans « Sous le joug ». La cour avec la vigne, l’âtre, la boutique de son père et l’étagère de ses premiers livres ont été refaits après l’incendie de la ville en 1877. Dans les salles voisines, ses manuscrits et ses traductions en dizaines de langues. De la cour, on voit le Balkan, sur lequel il écrit toute sa vie.',
    admission: '5 leva (2,50 €)',
  },
  content: {
    heroSubtitle: 'La maison d’où part Biala Tcherkva',
    fullDescription:
      'Avant de devenir écrivain, Ivan Vazov est un garçon qui devrait aider à la boutique de son père et qui, à la place, lit. La maison de Sopot se souvient des deux : en bas les marchandises et les comptes, en haut les livres. Dans la cour, une vigne, un puits et juste ce qu’il faut de silence pour entendre grincer la porte de « Sous le joug ». Après cela, regarde les voisins. Ce sont peut-être des personnages de roman.',
  },
};
