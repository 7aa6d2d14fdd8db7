import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Solo una estrecha lengua de arena separa el lago de Pomorie del mar, y su agua es más salada que la marina. Por eso viven aquí los crustáceos diminutos y las algas que atraen a miles de aves en la ruta migratoria de la Vía Póntica. Cigüeñuelas y avocetas caminan por el agua baja, y los charranes patinegros anidan en islotes artificiales. El barro negro del fondo es famoso desde hace siglos por sus virtudes curativas.',
    workingHours: 'Todo el año',
    admission: 'Centro de visitantes: 3 leva (1,50 €)',
  },
  content: {
    heroSubtitle: 'Un espejo salado para miles de aves',
    fullDescription:
      'A un lado de la estrecha franja rompen las olas; al otro, el agua casi no se mueve. En ella hay aves de patas tan largas que parecen dibujadas por un niño. Vienen por los crustáceos y por la calma. Coge unos prismáticos y quédate junto al sendero: aquí lo más interesante empieza cuando te paras.',
  },
};
