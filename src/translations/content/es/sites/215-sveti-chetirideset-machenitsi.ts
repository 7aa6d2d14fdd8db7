import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El zar Iván Asen II levanta la iglesia de los Cuarenta Mártires en honor de su victoria en Klokotnitsa, ganada el día de estos santos, el 9 de marzo de 1230. Dentro hay columnas de piedra con inscripciones más antiguas que el propio templo: el kan Omurtag reflexiona en piedra que el hombre, por bien que viva, muere y nace otro. Junto a la suya está la columna de Iván Asen, que enumera las tierras conquistadas. El 22 de septiembre de 1908 se proclama aquí la Independencia de Bulgaria, y bajo el suelo descansa un soberano en el que muchos ven al zar Kaloyan.',
    workingHours: 'Verano: 09:00–18:00. Invierno: 09:00–17:00.',
    admission: '6 leva (3 €). Visita guiada: 10 leva.',
    tips: 'Busca la inscripción de Omurtag y pide que te la traduzcan. La iglesia está al pie de Tsarevets, en el barrio de Asenov, y desde la fortaleza se baja a pie en unos diez minutos.',
  },
  content: {
    heroSubtitle: 'Columnas que hablan en primera persona',
    fullDescription:
      'Normalmente las columnas solo sostienen el techo. Estas cuentan cosas. Una la puso el kan Omurtag y la otra, el zar Iván Asen II; las separan cuatro siglos, pero están como dos que conversan. En la misma iglesia Bulgaria vuelve a ser independiente. Pocos sitios han oído palabras tan importantes bajo un techo tan bajo.',
  },
};
