import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Figuras de piedra rosadas y blancas están en la ladera de Zimzelen como un cortejo de boda detenido en mitad de la canción. Es toba volcánica, depositada bajo un mar antiguo y modelada por el viento y la lluvia. La leyenda es más corta: un joven, una novia hermosa y un suegro que la deseó cuando el viento le levantó el velo. El cielo se enfureció y los convirtió a todos en piedra. Del charco que hay junto a la novia dicen que son sus lágrimas.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
    tips: 'El lugar está unos 5 km al este de Kardzhali, y el sendero es corto. Antes del ocaso la piedra se vuelve casi roja, y entonces las fotos salen solas.',
  },
  content: {
    heroSubtitle: 'Aquí la boda se paró en pleno baile',
    fullDescription:
      'Una novia con velo, el suegro, el padrino y toda una fila de invitados esperan en la ladera de Zimzelen, y ni uno se sienta. La Boda de Piedra es rosada con el calor y casi roja al anochecer. Busca a la novia: delante se le forma un charco. Dicen que son lágrimas; los geólogos aseguran que es un hoyo. Ni unas ni otro se secan deprisa.',
  },
};
