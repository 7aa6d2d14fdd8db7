import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Lovech es la capital de un Estado invisible, ideado y construido por Vasil Levski. De aquí salen las cartas, los estatutos y los correos de los comités, y el museo del barrio de Varosha guarda su sable y los documentos con los que unía a cientos de personas en una misma causa. Impresiona sobre todo la juventud: el Apóstol tiene treinta y pocos años cuando planea la libertad para todas las religiones y todos los pueblos.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'La capital secreta tras los portones de madera',
    fullDescription:
      'Si en 1871 un gendarme otomano hubiera parado a un vecino de Lovech para preguntarle “¿Dónde está la capital?”, él habría dicho “En Constantinopla” y se habría sonreído por dentro. Aquí, tras los portones de Varosha, Vasil Levski organiza un Estado de personas que todavía no existe. El museo guarda su sable, su ropa y su letra. Fíjate en la letra. Es menuda, apretada, y ni una sola está ahí para lucirse.',
  },
};
