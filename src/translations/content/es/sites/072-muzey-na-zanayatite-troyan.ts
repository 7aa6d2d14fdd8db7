import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La célebre gota de Troyan aparece cuando el esmalte chorrea por la vasija húmeda y el maestro lo deja hacer. El museo de Troyan explica este oficio y una decena más: alfarería, talla, forja, tejido, curtido. Las piezas están colocadas de modo que se ve el camino del pegote de barro al cántaro de boda. Algunos platos viejos parecen hechos la semana pasada.',
    admission: '3 leva (1,50 €)',
    tips: 'Compra un cuenco en un taller de la ciudad y no en un puesto: los maestros firman por debajo. El museo está en la plaza principal, junto al río.',
  },
  content: {
    heroSubtitle: 'La ciudad que dejó caer la gota',
    fullDescription:
      'El dibujo de Troyan es un error que gustó a todos: el esmalte chorrea, el maestro no lo para y el cuenco sale más bonito. En el museo verás cómo el barro, la madera, la lana y el hierro pasan por unas manos y salen convertidos en cosas. Fíjate en las manos de las fotos. Son la herramienta más antigua de aquí.',
  },
};
