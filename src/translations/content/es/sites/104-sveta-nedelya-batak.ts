import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La iglesia de Sveta Nedelya, en Batak, es el último refugio de los vecinos en mayo de 1876. Sus muros de piedra aguantan días, y la gente cava dentro la tierra con las manos buscando agua para los niños. En las paredes se ven todavía las marcas de las balas. Se construyó en 1813 en solo setenta y cinco días, y desde 2011 los caídos aquí se veneran como santos.',
    admission: 'Con entrada del Museo de Historia',
    tips: 'Esto es tumba e iglesia a la vez, así que el móvil se queda en el bolsillo. A los niños pequeños cuéntales la historia antes y con palabras sencillas.',
  },
  content: {
    heroSubtitle: 'Donde se habla con los ojos',
    fullDescription:
      'La iglesia de Sveta Nedelya, en Batak, es la tumba de quienes buscaron refugio en ella en mayo de 1876. Se entra por una puerta baja y se sale despacio. Dentro no hace falta narrador: bastan las paredes, los agujeros de bala y el osario. Si vas con niños, hablad fuera, en el banco. Diles la verdad con palabras sencillas, y luego diles que a los caídos se los recuerda por su nombre.',
  },
};
