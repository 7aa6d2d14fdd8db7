import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El edificio del museo de Kardzhali se construyó para escuela religiosa musulmana y parece el palacio de un cuento oriental. En la primera planta están los hallazgos de Perperikon y Tatul; en la segunda, cristales, ágatas y fósiles del Ródope oriental; y en la tercera, trajes, joyas de boda y calderos. En el patio hay lápidas de piedra y sombra. Pocos museos enseñan tan claro cuánta gente distinta vive en una misma montaña.',
    workingHours: '09:00–17:00 (mar–dom)',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'Un palacio que nunca llegó a ser escuela',
    fullDescription:
      'Con sus arcos y sus torres, el museo de Kardzhali parece un sitio del que va a salir un visir. Se construyó para escuela religiosa, pero allí nunca sonó un timbre. En lugar de alumnos viven en él cristales, máscaras, joyas de oro y vasijas de barro de las ciudades de roca de los alrededores. Ve de abajo arriba, como crece la montaña.',
  },
};
