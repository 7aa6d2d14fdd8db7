import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El círculo de hormigón de Buzludzha parece un platillo volante posado en la cresta y olvidado por los suyos. Se inaugura en 1981 como casa monumento del Partido Comunista, construida con el trabajo de miles de soldados y voluntarios. Después de 1989 queda abandonado, y la nieve va destruyendo los mosaicos de dentro. En el mismo pico cae en 1868 la partida de Hadzhi Dimitar, y su recuerdo es aquí más antiguo que el hormigón.',
    workingHours: 'Todo el año (solo por fuera)',
    admission: 'Gratis',
    tips: 'No se entra: es peligroso. Da la vuelta a la torre por fuera y baja al monumento de Hadzhi Dimitar. La niebla da buenas fotos, pero la carretera se hiela.',
  },
  content: {
    heroSubtitle: 'Un círculo de hormigón en una cresta ventosa',
    fullDescription:
      'Desde la carretera ves un círculo y una torre con dos estrellas rojas. Cuanto más te acercas, más crecen, ellas y las grietas del hormigón. Buzludzha es un lugar por el que los búlgaros discuten: unos recuerdan la construcción; otros, la época que glorifica. No se entra. Pero por fuera se ve lo rápido que la montaña recupera lo que nadie cuida.',
  },
};
