import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En las rocas blancas del Rusenski Lom, monjes y pintores dejaron una de las galerías más vivas del siglo XIV. La iglesia de Ivanovo es una cueva natural, a decenas de metros sobre el río, pintada con figuras que se mueven, lloran y se vuelven. El zar Iván Alejandro está entre los donantes. El Patrimonio Mundial la acoge en 1979; las golondrinas, mucho antes.',
    workingHours: 'Abril–noviembre: 09:00–18:00, invierno: cerrado',
    admission: '5 leva (2,50 €)',
    tips: 'A la iglesia se sube por unos escalones en 10 minutos, más o menos. Se entra en grupos pequeños, y en invierno el sendero puede estar cerrado.',
  },
  content: {
    heroSubtitle: 'Una cueva donde los santos corren',
    fullDescription:
      'Las iglesias rupestres de Ivanovo no tienen ni una pared recta, y está claro que a los pintores les gustó. Sus figuras se inclinan, discuten, dan la espalda; una hasta duerme. Las pintó en el siglo XIV gente que había visto lo mejor de su tiempo. La ventana da al Rusenski Lom, abajo se oyen ranas, y el techo es tan bajo que los ángeles te hablan casi al oído.',
  },
};
