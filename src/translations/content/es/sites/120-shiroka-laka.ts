import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Shiroka Laka se reconoce por dos cosas: los puentecitos redondeados sobre el río y las gaitas que se oyen desde la escuela. Aquí se forman cantantes y músicos populares de todo el país. Las casas tienen paredes encaladas, vigas negras y portones pesados, y la iglesia de la Dormición se construyó en 1834 en solo treinta y ocho días. El primer domingo de marzo, los kukeri echan al invierno.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
    tips: 'Cruza todos los puentes y entra en la iglesia. Busca alubias de la zona, té de Mursala y mermelada casera.',
  },
  content: {
    heroSubtitle: 'Un pueblo con gaita en vez de reloj',
    fullDescription:
      'En Shiroka Laka también hay calles rectas, pero no son largas. Las casas trepan por las dos orillas, vigas negras y paredes blancas, y entre ellas los puentecitos de piedra se arquean como si el río hubiera pillado por sorpresa a los constructores. De la escuela de música sale un son de gaita, un fallo, una risa y otra vez la gaita. Ven con tiempo que perder: el pueblo anda despacio y te esperará.',
  },
};
