import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sobre los meandros del Yantra, Tsarevets guarda la capital del Segundo Imperio búlgaro de 1185 a 1393. La entrada principal cruza un puente estrecho y tres puertas, y sube hacia el palacio, las casas de los boyardos y la iglesia patriarcal de la cima. Las murallas vuelven a estar en pie, y la iglesia se pinta en los años ochenta del siglo XX con unas figuras duras y oscuras de las que los visitantes aún discuten. La Torre de Balduino recuerda al emperador latino que acabó sus días en Tarnovo.',
    workingHours: '08:00–19:00 (verano), 09:00–17:00 (invierno)',
    admission: '15 leva (7,50 €) / 5 leva (2,50 €) estudiantes',
    tips: 'Llega hasta la Roca de las Ejecuciones, en el extremo norte: desde allí se ve mejor que en ningún sitio lo empinada que es la caída al río. Algunas noches la fortaleza se ilumina con el espectáculo Sonido y Luz.',
  },
  content: {
    heroSubtitle: 'La colina desde la que se gobierna un imperio',
    fullDescription:
      'Sube a pie y entenderás por qué Tsarevets es un hueso duro de roer: el río lo tiene abrazado y el único camino cómodo pasa por tres puertas. Detrás hubo un palacio, iglesias, talleres y cientos de casas colocadas en la ladera como el público de un teatro. Hoy en las calles crece la hierba, pero los cimientos aún enseñan quién era vecino de quién.',
  },
};
