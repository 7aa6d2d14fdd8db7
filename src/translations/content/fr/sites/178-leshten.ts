import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Lechten est un petit village des Rhodopes aux toits de pierre, avec une vue sur le Pirin pour laquelle on vient de loin. Les maisons ont été sauvées une à une et accueillent aujourd’hui des hôtes. L’église Sainte-Paraskeva date de la première moitié du XIXe siècle et, un peu à l’écart, se tient la Maison d’argile toute ronde, comme façonnée par un enfant avec un très gros tas d’argile.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'Laisse la voiture à l’entrée du village : les rues sont étroites et raides. Kovatchévitsa est à environ 8 km sur la même route et vaut le détour.',
  },
  content: {
    heroSubtitle: 'Un village qui se rallume maison par maison',
    fullDescription:
      'À Lechten, rien ne presse : la grand-rue se parcourt en cinq minutes si tu ne t’arrêtes pas, et tu t’arrêteras. Des dalles de pierre sur les toits, des portes de bois, une treille, un chat. Au siècle dernier, les gens descendent vers les villes et les fenêtres s’éteignent. Puis quelqu’un allume une lampe dans la première maison réparée, un autre dans la voisine, et le village décide de rester.',
  },
};
