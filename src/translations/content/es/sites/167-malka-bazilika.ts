import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En la Pequeña Basílica de Plovdiv unos ciervos beben junto al baptisterio, y unas palomas se posan en el borde de las copas. Los mosaicos son del siglo V y aparecen en 1988, cuando se excavaba para un bloque de viviendas. Una inscripción menciona al donante que pagó el suelo, y así nos llega su gratitud. La iglesia es pequeña y tranquila, y se ve bien con niños.',
    workingHours: '10:00–18:00 (mar–dom)',
    admission: '6 leva (3 €)',
    tips: 'La Basílica Episcopal, la grande, está a unos diez minutos a pie y a menudo hay entrada conjunta. Mira de cerca el baptisterio: allí están los ciervos.',
  },
  content: {
    heroSubtitle: 'Ciervos que beben en medio del barrio',
    fullDescription:
      'Entre los bloques hay una caja de cristal y hormigón y, dentro, una mañana tranquila del siglo V. Unos ciervos beben agua, las palomas se miran en ella y alrededor se trenzan cintas y rosetas. La Pequeña Basílica cabe en una sola mirada, y por eso se visita sin prisa. Aquí no te duele el cuello, solo te entran ganas de hablar en susurros.',
  },
};
