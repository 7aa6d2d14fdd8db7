import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La iglesia de la Fortaleza de Asen parece haberse posado en el mismo borde de la roca, sobre el río Asenitsa. Tiene dos plantas, es de los siglos XII–XIII y conserva un campanario estrecho y restos de pinturas. La fortaleza se refuerza por orden de Iván Asen II, como dice una inscripción tallada en 1231. De ella quedan cimientos y cisternas, pero la vista al Ródope y a la llanura explica por qué se construyó aquí.',
    admission: '4 leva (2 €)',
    tips: 'Desde Asenovgrad hay unos 3 km, y la carretera llega casi hasta arriba. Sigue hasta el monasterio de Bachkovo, más adentro en el mismo valle.',
  },
  content: {
    heroSubtitle: 'Una iglesia a un brazo del cielo',
    fullDescription:
      'Desde el valle, la Fortaleza de Asen parece dibujada: una roca pelada y, encima, una iglesia pequeña que se diría que ha subido a ver quién viene. El camino de abajo unía Tracia con el Egeo, y por esta roca se pelearon zares, emperadores y caballeros. De los muros quedan cimientos bajos. Pero la iglesia sigue aquí, con su campanario, sus dos plantas y el viento en las ventanas.',
  },
};
