import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Yordan Yóvkov llega a Dobruja como maestro y lleva la llanura dentro hasta su último cuento. Su casa memorial de Dobrich guarda manuscritos, cartas, objetos queridos y fotos de las personas de las que salieron sus personajes. En las paredes hay fragmentos que conviene leer en voz alta. Tras la visita, el carro de Sali Yashar parece pasar bajo la ventana con las ruedas cantando.',
    admission: '3 leva (1,50 €)',
  },
  content: {
    heroSubtitle: 'La llanura que aprendió a contar',
    fullDescription:
      'Yordan Yóvkov nació en la montaña, pero Dobruja lo embruja. Aquí se hace maestro y aquí conoce a posaderas, molineros, carreteros y caballos con carácter. En su casa memorial se entra como en un cuento tranquilo: cartas, un tintero, unas cuantas fotos y mucha luz. Lee un fragmento en voz alta. No te dé vergüenza, es lo que se hace.',
  },
};
