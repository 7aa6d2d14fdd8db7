import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le pic Botev est le point le plus haut de la Stara Planina et, par temps clair, le regard y va de la plaine du Danube à Rila et aux Rhodopes. Son ancien nom est Youmrouktchal ; il porte le nouveau depuis 1950. À 2 376 mètres se trouvent une station météorologique, dont l’équipe passe l’hiver dans les nuages, et une tour qu’on voit de toute la Thrace. Sous les à-pics du sud tombe la cascade de Raïsko Praskalo.',
    workingHours: 'Toute l’année (juin–septembre pour l’ascension)',
    admission: 'Gratuit',
    tips: 'Du refuge Raï, il y a environ 3 heures par une pente raide, équipée par endroits. Le brouillard arrive en quelques minutes : suis les balises d’hiver et ne pars pas sans compagnie.',
  },
  content: {
    heroSubtitle: 'Un sommet à deux visages et une antenne',
    fullDescription:
      'Le pic Botev a 2 376 mètres et l’habitude de disparaître dans un nuage juste quand tu sors ton sandwich. Mais par temps clair, tu reçois la moitié de la Bulgarie d’un coup : la plaine jusqu’au Danube d’un côté, la Thrace et les Rhodopes de l’autre. Au nord, la pente est herbeuse et patiente ; au sud, les parois tombent net. Puis le brouillard revient, et l’antenne se retrouve seule.',
  },
};
