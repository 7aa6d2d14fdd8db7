import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Une rivière où seuls les petits poissons sont pressés',
    fullDescription:
      'Les barques partent du pont, et derrière le premier méandre la mer est déjà oubliée. Des lianes pendent aux arbres, des tortues sèchent sur les branches tombées, et au-dessus de l’eau passe une étincelle bleue : un martin-pêcheur. L’embouchure n’est qu’à quelques kilomètres. Mais la Ropotamo est une rivière à qui personne n’a dit de se dépêcher.',
  },
};
