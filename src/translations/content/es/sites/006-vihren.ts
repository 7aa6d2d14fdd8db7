import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El Vihren, de mármol, se alza hasta los 2.914 metros: es el techo del Pirin y el tercer pico más alto de los Balcanes. Sus laderas blancas brillan desde lejos y en las grietas de la roca crece el edelweiss. Su antiguo nombre, Eltepe, significa “pico del viento”, y quien haya estado arriba sabe por qué.',
    workingHours: 'Todo el año (verano para la subida)',
    admission: 'Gratis',
    tips: 'La subida desde el refugio Vihren lleva 3–4 horas. Sal temprano, lleva agua y cortavientos, y sigue hacia el Koncheto solo con experiencia y buen tiempo.',
  },
  content: {
    heroSubtitle: 'Mármol blanco a 2.914 metros',
    fullDescription:
      'De lejos, el Vihren parece nevado hasta en agosto. No es nieve, es mármol: la misma piedra con la que en otros sitios hacen estatuas, y aquí la naturaleza ha hecho un pico. Arriba no hay árboles, ni ruido, ni cobertura, solo viento y unas cabras que trepan mejor que cualquier campeón. Si una nube va hacia la cima, baja; la montaña te esperará.',
  },
};
