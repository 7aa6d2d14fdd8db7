import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Más alto que el Musala no hay nada en los Balcanes: 2.925 metros, solo unos pocos más que el Olimpo. La cumbre de piedra de Rila es pelada y ventosa, y desde ella se reconocen casi todas las montañas búlgaras. Debajo hay siete lagos glaciares, y el más alto, el Lago Helado, a veces no se deshiela hasta julio. En la estación meteorológica de arriba miden el tiempo desde 1932.',
    workingHours: 'Todo el año (junio–septiembre para la subida)',
    admission: 'Telesilla: 30 leva (15 €) ida y vuelta',
    tips: 'En Borovets coge el telecabina hasta Yastrebets; de allí a la cumbre hay unas 3 horas. Mira la previsión: las tormentas de la tarde llegan aquí casi con horario.',
  },
  content: {
    heroSubtitle: 'El punto más alto entre dos mares',
    fullDescription:
      'A 2.925 metros ya no hay más arriba. Todo lo demás en los Balcanes está cuesta abajo: los siete lagos bajo la cumbre, los pinos de Borovets, las ciudades donde ahora hace calor. El camino es largo, pero no es para alpinistas, y los últimos metros van junto a una barandilla de hierro. Arriba sopla, así que primero ponte la chaqueta y luego mira.',
  },
};
