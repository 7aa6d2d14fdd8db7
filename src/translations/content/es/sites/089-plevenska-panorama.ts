import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El gran lienzo del Panorama de Pleven mide 115 metros de largo y te rodea con el tercer asalto a la ciudad. Delante hay tierra de verdad, cañones y ruedas rotas, y el ojo no encuentra dónde acaba el objeto y empieza la pintura. Se inaugura en diciembre de 1977, cien años después de la liberación de la ciudad. Estás en el centro y la batalla está por todas partes, sin sonido y sin fin.',
    workingHours: 'Verano: 09:00–18:00 (todos los días), Invierno: 09:00–17:00 (mar–dom)',
    admission: '10 leva (5 €), 4 leva (2 €) estudiantes',
    tips: 'Ponte en un sitio y gira despacio, sin prisa por salir. El parque Skóbelev, alrededor, está en el propio campo de batalla.',
  },
  content: {
    heroSubtitle: 'El campo de batalla bajo un solo techo',
    fullDescription:
      'Subes unas escaleras, asomas la cabeza y estás en pleno 11 de septiembre de 1877. El Panorama de Pleven no tiene rincones donde descanse la vista: todo es humo, caballos y gente que corre. Los pintores no retrataron la victoria, sino uno de los días más sangrientos antes de ella. Sal luego fuera, a la hierba del parque Skóbelev. El mismo sitio, el mismo cielo, y qué silencio.',
  },
};
