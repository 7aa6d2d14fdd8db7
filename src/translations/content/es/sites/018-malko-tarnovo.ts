import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Malko Tarnovo guarda la memoria de Strandzha en varias casas del Renacimiento nacional, reunidas en torno a un mismo patio. En una están los hallazgos tracios de Mishkova Niva; en otra, trajes, tejidos y gaitas; y en la tercera, el Levantamiento de la Transfiguración de 1903, cuando durante una veintena de días la montaña tiene su propia república. En el museo hablan de los insurrectos como de la familia, y de verdad suena así.',
    workingHours: 'Verano: 08:00–17:00, Invierno: 08:00–12:00, 13:00–16:00',
    admission: '3–5 leva (1,50–2,50 €)',
  },
  content: {
    heroSubtitle: 'Strandzha, ordenada en unas cuantas casas',
    fullDescription:
      'Primero viene el bosque, luego más bosque y solo al final la ciudad. En Malko Tarnovo las casas van vestidas de tablas y sus historias se cuentan en voz baja, junto a la estufa. El museo va de los tracios a los insurrectos y por el camino pasa entre cencerros de oveja, inscripciones en piedra y trajes tan coloridos como el otoño de Strandzha.',
  },
};
