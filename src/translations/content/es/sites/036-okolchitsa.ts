import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Al pie del pico Okolchitsa, en la sierra de Vratsa, termina el camino de la partida de Bótev. Al anochecer del 20 de mayo de 1876, según el calendario antiguo, el voivoda (jefe de una partida) cae de un disparo a los veintiocho años. El monumento de piedra de la cima se ve en la llanura a decenas de kilómetros, y cada 2 de junio se reúne aquí gente que ha venido a pie desde Kozloduy tras los pasos de la partida.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
    tips: 'Al monumento lleva una carretera asfaltada desde Vratsa. Arriba sopla casi siempre el viento, y con aire claro se ve desde la pradera hasta el Danubio.',
  },
  content: {
    heroSubtitle: 'El último campamento de Bótev',
    fullDescription:
      'Desde aquí el campo parece llano hasta el Danubio. Lo mismo vieron los hombres de la partida cuando ya sabían que no llegaría ayuda. Su marcha dura solo unos días, y hace más de un siglo que se repite a pie. Ponte junto al monumento blanco y mira hacia abajo: la distancia se entiende mejor con los ojos que con los kilómetros.',
  },
};
