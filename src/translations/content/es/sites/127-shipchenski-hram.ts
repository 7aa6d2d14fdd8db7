import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Las cúpulas doradas de la iglesia de Shipka se ven desde todo el valle de Kazanlak, como velas encendidas en el bosque. Se construye en memoria de los caídos en la guerra ruso-turca y se consagra en 1902. Las campanas se fundieron con los casquillos recogidos en los campos de batalla, y la más pesada pesa casi doce toneladas. En la cripta están los sarcófagos de soldados cuyos nombres figuran también en las paredes.',
    admission: '4 leva (2 €)',
    tips: 'Da la vuelta por fuera: la fachada es distinta por cada lado. El pico con el Monumento a la Libertad está a unos 20 minutos en coche, cuesta arriba.',
  },
  content: {
    heroSubtitle: 'Campanas que un día tronaron',
    fullDescription:
      'En el bosque, sobre la ciudad de Shipka, brillan cinco cúpulas doradas, como si alguien se hubiera dejado allí un cuento. Pero la iglesia de la Natividad no se construyó de adorno. Guarda los nombres de miles de soldados muertos en la guerra ruso-turca y los huesos de parte de ellos. Sus campanas se fundieron con casquillos recogidos en el campo de batalla. Ahora el mismo metal llama a la gente en vez de ahuyentarla.',
  },
};
