import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Vladimir Dimitrov pinta a las muchachas de los pueblos de Kyustendil como santas, y las manzanas que tienen detrás, como aureolas. Sus contemporáneos lo llaman simplemente el Maestro. Vive pobre, regala su dinero y deja cientos de lienzos en los que el rojo brilla hasta en un día nublado. La galería guarda la mayor colección de sus cuadros, junto a obras de otros pintores de la comarca.',
    workingHours: '10:00–18:00 (mar–dom)',
    admission: '5 leva (2,50 €)',
    tips: 'Aléjate tres pasos de los lienzos grandes y después acércate. Su casa en el pueblo de Shishkovtsi también es museo, a unos veinte minutos en coche.',
  },
  content: {
    heroSubtitle: 'Muchachas, manzanas y mucho rojo',
    fullDescription:
      'El Maestro no pinta campesinas, pinta reinas que por casualidad llevan delantal. Tras sus cabezas brillan manzanas y flores como una aureola de oro. La galería de Kyustendil guarda más cuadros de Vladimir Dimitrov que ninguna otra, y entrar en la sala es como si te encendieran una lámpara color verano. Quédate hasta dar con el cuadro que echarás de menos al salir.',
  },
};
