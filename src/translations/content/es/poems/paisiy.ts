import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'paisiy-predgovor': {
    excerptBg:
      '¡Oh, insensato! ¿Por qué te avergüenzas de llamarte búlgaro y no lees ni hablas en tu lengua?',
    contextBg:
      'Paisio termina su libro en 1762. El prólogo se dirige a todos los que lo lean, lo copien y lo lleven guardado en el pecho. Aquí sus palabras están puestas en lengua de hoy, para que se oigan con claridad.',
    fullTextBg:
      '¡Oh, insensato! ¿Por qué te avergüenzas de llamarte búlgaro y no lees ni hablas en tu lengua?\n\n¿Acaso los búlgaros no han tenido reino y Estado? Tantos años reinaron, fueron gloriosos y célebres en toda la tierra, y muchas veces cobraron tributo a los fuertes romanos y a los sabios griegos.\n\n¿Por qué, insensato, te avergüenzas de tu estirpe y te arrastras tras una lengua ajena?\n\nTú, búlgaro, no te engañes: ¡conoce tu estirpe y tu lengua, y aprende en tu propia lengua!',
  },
};
