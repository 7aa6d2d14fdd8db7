import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En esta orilla del Danubio, Hristo Bótev y unos doscientos hombres bajan del Radetzky y besan la tierra. El monumento está donde la partida forma bajo la bandera y se pone en marcha hacia el Balcán. Alrededor hay un parque con paseos y árboles viejos, y el río es ancho y tranquilo. De aquí sale cada primavera la marcha a Okolchitsa: unos 120 kilómetros en cinco o seis días.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
  },
  content: {
    heroSubtitle: 'Aquí doscientos hombres besan la tierra',
    fullDescription:
      'El parque de Kozloduy llega hasta el mismo Danubio y es fácil tomarlo por un sitio de merienda. Luego ves el monumento y la orilla, abajo. El 17 de mayo de 1876, según el calendario antiguo, desembarcan aquí Bótev y su partida, se arrodillan y besan la tierra. Quédate un rato junto al agua e intenta oír la máquina de vapor.',
  },
};
