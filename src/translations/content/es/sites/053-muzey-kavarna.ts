import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Kavarna se llamó Bizone hasta que, en el siglo I antes de Cristo, un terremoto tiró al mar parte de la ciudad antigua. El museo enseña lo que se salvó: anclas, ánforas, joyas de Chirakman y monedas de Ivanko, el hijo del déspota Dobrotitsa. Una parte de la colección, dedicada a Dobruja y el mar, está en unos viejos baños turcos donde la luz entra por pequeños agujeros de la cúpula.',
    workingHours: 'Lun–vie: 09:00–17:00, sáb: 10:00–15:00, dom: cerrado',
    admission: '3 leva (1,50 €)',
  },
  content: {
    heroSubtitle: 'Una ciudad que se hundió y volvió a flote',
    fullDescription:
      'Kavarna empieza siendo el puerto griego de Bizone, pierde en el mar una parte de sí misma y aun así se queda. En los viejos baños turcos, el museo ha colocado anclas, ánforas y monedas de tal modo que oyes caer las gotas. La ciudad de hoy, en cambio, ama las guitarras. Sí, al salir puedes toparte con la estatua de un cantante de rock.',
  },
};
