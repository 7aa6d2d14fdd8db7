import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En un pico solitario y afilado sobre Dorkovo, la fortaleza de Tsepina vigilaba los pasos entre Tracia y el Ródope. Aquí gobierna el déspota Alexis Slav, el pariente indómito de los Asen, que se casa con la hija del emperador latino y se monta su propio principado. Se han descubierto tres iglesias, torres y grandes aljibes de obra, porque en la cumbre no hay ni un manantial. El sendero por el pinar sale de golpe entre los muros, y desde allí la cuenca de Chepino se ve como un mapa en relieve.',
    workingHours: 'Acceso libre durante el día.',
    admission: 'Gratis',
    tips: 'Desde el aparcamiento hay unos 30 minutos a pie. En Dorkovo entra también en el museo de los mastodontes: hace cinco millones de años pastaban aquí elefantes de colmillos rectos. Para los niños es el mejor premio.',
  },
  content: {
    heroSubtitle: 'El principado de un pariente cabezota',
    fullDescription:
      'Sobre Dorkovo hay un pico que parece un embudo del revés, y justo en él decide el déspota Alexis Slav que va a gobernar por su cuenta. Desde Tsepina se ve toda la cuenca, o sea, también a cualquiera que venga a pedirle explicaciones. Hoy por el sendero hay pinos, piñas y mayores que dicen “ya falta poco”. Arriba aparecen muros, iglesias y cisternas hondas. Asómate con cuidado: el fondo está lejos.',
  },
};
