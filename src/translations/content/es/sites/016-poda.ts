import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'A pocos minutos del puerto de Burgas, entre el lago y el mar, las aves tienen su propia estación. El espacio protegido de Poda es pequeño, pero en él se han observado más de 260 especies: espátulas, garzas, cormoranes, pelícanos ceñudos. El centro tiene una terraza con telescopio desde la que los nidos se ven como en la palma de la mano, y un sendero con observatorios rodea los carrizales.',
    admission: '3 leva (1,50 €)',
    tips: 'Trae prismáticos y ven temprano por la mañana. En abril, mayo y septiembre la migración está en su apogeo; para el verano, lleva repelente de mosquitos.',
  },
  content: {
    heroSubtitle: 'Un aeropuerto sin billetes y con muchos picos',
    fullDescription:
      'Los camiones del puerto pasan casi al lado y, detrás de los carrizos, una espátula cuela su desayuno. En Poda, dos Bulgarias muy distintas se soportan de maravilla. Desde la terraza ves garzas, cormoranes y pelícanos que ni sospechan que tienen vistas a una gran ciudad.',
  },
};
