import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Nueve vasijas de oro puro salen de la arcilla en Panagyurishte el 8 de diciembre de 1949. Los hermanos Deykov cavaban para una fábrica de tejas y al principio tomaron el hallazgo por latón. Es la vajilla de vino de un soberano tracio, con ritones en forma de cabezas de animales y más de seis kilos de peso en total. El museo enseña el tesoro y su historia y, al lado, el cañón de cerezo y las salas de los insurrectos.',
    admission: '6 leva (3 €) / visita guiada 10 leva',
    tips: 'El original viaja a menudo por el mundo: pregunta si está en casa. Busca en los ritones los agujeritos por los que salía el vino.',
  },
  content: {
    heroSubtitle: 'Nueve copas de oro y un cañón de cerezo',
    fullDescription:
      'En Panagyurishte las cosas más valiosas las encontró o las hizo gente corriente. La vajilla de oro de un soberano tracio sale de debajo de los picos de tres hermanos. El cañón de cerezo lo vaciaron artesanos del lugar que nunca habían fabricado un arma. El museo los expone casi juntos, y uno empieza a preguntarse cuál de los dos brilla más.',
  },
};
