import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Más de doscientas casas de madera, oscuras como el pan, hay en Zheravna, y entre ellas el empedrado es tan silencioso que se oye la fuente de la otra punta. El pueblo se enriquece con ovejas, lana y tallas en los siglos XVIII y XIX, y deja a sus herederos armarios, techos y portones hechos sin un solo gesto de más. Aquí nació Yordan Yóvkov, y sus personajes parecen seguir sentados en los bancos. Están abiertas a las visitas su casa, las de Sava Filaretov y Rusi Chorbadzhi y la vieja escuela. En agosto todo el pueblo se viste con trajes tradicionales para su festival.',
    workingHours: 'El pueblo se visita a cualquier hora. Casas museo: 09:00–17:00.',
    admission: 'Gratis. Las casas museo son con entrada.',
    tips: 'En el festival no hay sitio para la ropa de hoy ni para los móviles: prepárate un traje tradicional. El resto del año ven entre semana y cena en el patio de alguna casa vieja.',
  },
  content: {
    heroSubtitle: 'Casas de madera y una palabra de Yóvkov',
    fullDescription:
      'En Zheravna se entra a pie y despacito, porque así lo quiere el empedrado. Tras los muros altos hay casas de madera oscurecida con aleros anchos que dan sombra a dos vecinos y un perro. Dentro los techos están tallados, y los armarios son tan bonitos que la ropa debía de sentirse invitada. En una casa así nació Yordan Yóvkov, y es imposible que no escuchara.',
  },
};
