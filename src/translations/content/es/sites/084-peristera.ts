import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En la colina de Sveta Petka, sobre la ciudad de Peshtera, vuelve a alzarse Peristera, una fortaleza de los siglos IV–VI cuyo nombre significa “paloma”. Guardaba el camino de Tracia al Ródope y el trigo de toda la comarca: han aparecido almacenes con enormes tinajas de barro. Parte de los muros y las torres está reconstruida, y una pasarela de madera da casi la vuelta entera. De noche la colina se ilumina y la ciudad se duerme debajo.',
    workingHours: 'Todo el año',
    admission: 'El precio actual está en peshtera.bg',
    tips: 'La subida desde la ciudad lleva unos 15 minutos. Ven a última hora de la tarde por las vistas, y antes visita la cueva Snezhanka, a pocos kilómetros.',
  },
  content: {
    heroSubtitle: 'Una paloma de piedra sobre los tejados',
    fullDescription:
      'Peristera se ve desde toda la ciudad de Peshtera, y seguramente también la vigila. La fortaleza está reconstruida a medias, lo justo para subirte al muro e imaginar la otra mitad. Dentro hay almacenes con tinajas, una iglesia y un depósito de agua. Cualquier niño entiende enseguida lo que guarda la fortaleza: primero a la gente, después el pan.',
  },
};
