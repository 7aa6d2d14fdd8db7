import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Chiroka Laka se reconnaît à deux choses : les petits ponts arrondis sur la rivière et les cornemuses qu’on entend depuis l’école. Chanteurs et musiciens populaires de tout le pays s’y forment. Les maisons ont des murs blanchis à la chaux, des poutres noires et de lourdes portes, et l’église de la Dormition a été bâtie en 1834 en trente-huit jours seulement. Le premier dimanche de mars, les koukeri chassent l’hiver.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'Passe tous les ponts et fais un détour par l’église. Cherche des haricots du pays, du thé de Moursala et de la confiture maison.',
  },
  content: {
    heroSubtitle: 'Un village avec une cornemuse pour horloge',
    fullDescription:
      'À Chiroka Laka, il y a aussi des rues droites, mais elles ne sont pas longues. Les maisons grimpent sur les deux rives, poutres noires et murs blancs, et entre elles les petits ponts de pierre se cambrent, comme si la rivière avait surpris les bâtisseurs. De l’école de musique sort un air de cornemuse, une fausse note, un rire et encore la cornemuse. Viens avec du temps à perdre : le village marche lentement et t’attendra.',
  },
};
