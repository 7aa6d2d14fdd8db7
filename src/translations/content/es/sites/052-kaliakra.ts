import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Kaliakra se adentra dos kilómetros en el mar Negro y cae al agua en acantilados rojos de unos 70 metros. A lo largo del cabo se ven puertas y muros de la fortaleza desde la que el déspota Dobrotitsa gobierna sus tierras en el siglo XIV. Aquí se habla de cuarenta muchachas que se trenzaron juntas el pelo y saltaron a la vez para no acabar esclavas. Si el mar está en calma, mira abajo: a veces pasan delfines.',
    workingHours: 'Todo el año (museo 10:00–18:00)',
    admission: '3 leva (1,50 €)',
    tips: 'En la punta del cabo sopla fuerte, sujeta el sombrero y a los niños. En mayo florece la estepa, y la bahía de Bolata está a pocos minutos en coche.',
  },
  content: {
    heroSubtitle: 'Donde la estepa acaba a pico',
    fullDescription:
      'Los últimos pasos por Kaliakra son los más ventosos de Bulgaria. A la izquierda hay mar, a la derecha hay mar y delante también, y bajo los pies, una roca rojiza agujereada por las olas. Aquí vivió toda una ciudad con baños, iglesias y puerto; ahora los inquilinos son cormoranes, erizos y turistas que se sujetan el sombrero.',
  },
};
