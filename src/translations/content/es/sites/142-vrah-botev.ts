import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El pico Botev es el punto más alto de Stara Planina, y en un día claro la vista va de la llanura del Danubio a Rila y el Ródope. Su antiguo nombre es Yumrukchal; el nuevo lo lleva desde 1950. A 2.376 metros hay una estación meteorológica cuyo personal pasa el invierno en las nubes, y una torre que se ve desde toda Tracia. Bajo los cortados del sur cae la cascada Raysko Praskalo.',
    workingHours: 'Todo el año (junio–septiembre para la subida)',
    admission: 'Gratis',
    tips: 'Desde el refugio Ray hay unas 3 horas por una ladera empinada, con tramos asegurados. La niebla llega en minutos: sigue las marcas de invierno y no vayas por tu cuenta.',
  },
  content: {
    heroSubtitle: 'Un pico con dos caras y una antena',
    fullDescription:
      'El pico Botev mide 2.376 metros y tiene la costumbre de desaparecer en una nube justo cuando sacas el bocadillo. Pero con tiempo claro recibes media Bulgaria de una vez: la llanura hasta el Danubio por un lado, Tracia y el Ródope por el otro. Por el norte la ladera es de hierba y paciente; por el sur las paredes caen a plomo. Luego vuelve la niebla y la antena se queda otra vez sola.',
  },
};
