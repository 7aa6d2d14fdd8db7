import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El 10 de noviembre de 1444, el rey Vladislao III Jagellón, de veinte años, galopa hacia el campamento del sultán en Varna y no vuelve. Su mausoleo está metido en un túmulo tracio, en medio de un parque tranquilo, y en él yace un caballero de piedra sobre una tumba vacía: el cuerpo del rey nunca apareció. En el museo de al lado hay armaduras, banderas y un mapa de la batalla que explica por qué poco se perdió.',
    workingHours: '10:00–17:00 (mar–dom)',
    admission: '6 leva (3 €)',
    tips: 'Sube a los dos túmulos: la batalla se entiende mejor desde arriba. El parque tiene sombra y es agradable para los niños, y cada otoño se conmemora el combate.',
  },
  content: {
    heroSubtitle: 'El parque guarda a un caballero sin tumba',
    fullDescription:
      'Dos soberanos, una gran llanura y un día que decide el destino de los Balcanes. Hoy en el mismo sitio crecen árboles, y los niños trepan a los túmulos de hierba para ver más lejos. En el museo las espadas parecen demasiado pesadas para una persona. Las llevaban chicos apenas mayores que los que hoy acaban el instituto.',
  },
};
