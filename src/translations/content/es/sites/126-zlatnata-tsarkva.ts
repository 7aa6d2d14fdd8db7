import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'A la Iglesia Redonda de Preslav la llaman “la Dorada” por el brillo de la cúpula y los mosaicos, que admiraba a sus contemporáneos. Se construye a principios del siglo X, con doce nichos y doce columnas blancas dispuestas en círculo. La cúpula hace mucho que no está, pero el círculo de muros y columnas se siente con claridad, y el cielo solo termina el resto.',
    admission: 'Incluida en la entrada de la reserva',
    tips: 'Del museo a la iglesia hay unos 15 minutos a pie por la ciudad antigua. Lo más bonito es al atardecer, cuando el sol entra entre las columnas.',
  },
  content: {
    heroSubtitle: 'Doce columnas y un trozo de cielo',
    fullDescription:
      'La Iglesia Redonda de Preslav ya no tiene cúpula, y por eso está abierta a todo: sol, nieve, mariposas. Sus columnas blancas forman un círculo, como personas cogidas de la mano. En las paredes hubo mosaicos, cerámica pintada y mármol, y arriba brillaba el oro. Siéntate a la sombra e intenta devolverlos con la imaginación, trozo a trozo.',
  },
};
