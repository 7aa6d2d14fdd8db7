import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Junto a Popovo los romanos construyeron una fortaleza de torres altas, y el museo de la ciudad empieza por ahí. Se la conoce como Kovachevsko Kale y ha dado monedas, armas, joyas y herramientas de varios siglos. Siguen los trajes de los kapantsi, el grupo tradicional de la comarca, y de los recién llegados, los oficios y unas salas de principios del siglo XX, cuando el ferrocarril cambia la ciudad.',
    workingHours: 'Lun–vie 09:00–18:00, Sáb–dom 10:00–18:00',
    admission: '5,87 leva / 3,91 leva reducida / menores de 7 años gratis',
    tips: 'Combina el museo con Kovachevsko Kale, a unos 6 km de la ciudad: parte de los muros y las torres está reconstruida. Ven entre semana, que es cuando hay quien te lo cuente.',
  },
  content: {
    heroSubtitle: 'Una fortaleza, un tren y un delantal bordado',
    fullDescription:
      'Popovo debe mucho a una estación, pero su historia no empieza en el andén. En los alrededores los romanos levantaron una fortaleza de torres gruesas, y las mujeres de los kapantsi llevaban delantales en los que casi ningún dibujo se repite. El museo reúne las dos cosas. Al salir entiendes por qué algunas ciudades no vienen en el libro de texto: están demasiado ocupadas viviendo.',
  },
};
