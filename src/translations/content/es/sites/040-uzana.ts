import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En algún sitio tiene que estar el centro de Bulgaria, y las mediciones lo ponen en Uzana, entre las praderas que hay sobre Gabrovo. Un hito señala el punto, y alrededor hay bosques, arándanos y uno de los espacios abiertos más anchos de Stara Planina. En invierno se esquía; en verano la gente se tumba en la hierba y discute si el centro está justo bajo sus pies o un paso más allá.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
    tips: 'Uzana está a unos 20 km de Gabrovo y a más de 1.200 m de altitud, así que lleva algo de abrigo también en verano. De aquí salen senderos señalizados hacia Shipka.',
  },
  content: {
    heroSubtitle: 'El centro de todo lo búlgaro',
    fullDescription:
      'Ponte junto al hito de Uzana y por un instante serás el centro de todo un país. Alrededor no hay nada solemne, y eso es lo bueno: hierba, arándanos, viento y unas cuantas vacas que también están en el centro. En invierno las praderas se vuelven pistas de esquí; en verano, la manta de pícnic más grande del Balcán.',
  },
};
