import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La cueva de Devetashka te recibe con una entrada alta como un bloque de diez pisos, y por siete agujeros del techo caen haces de luz del día. En la gran sala ha vivido gente desde la Edad de Piedra, y después de la guerra los militares la usan de almacén: aún se ven sus plataformas de hormigón. Más adentro se separan dos ramales, y por uno corre un río. Miles de murciélagos pasan aquí el invierno y crían, por eso durante parte del verano la cueva descansa de la gente. Cuando el sol está alto, los rayos trazan círculos en el suelo y cualquiera se ve en un escenario.',
    workingHours: 'Agosto–mayo: 09:00–17:00. En junio y julio la cueva descansa por los murciélagos.',
    admission: '3 leva (1,50 €). Menores de 7 años gratis.',
    tips: 'Ven hacia mediodía por la luz y habla bajo por los murciélagos. No planees la visita para junio y julio: entonces crecen sus crías. Las cascadas de Krushuna están a unos veinte minutos en coche.',
  },
  content: {
    heroSubtitle: 'Siete ventanas en un cielo de piedra',
    fullDescription:
      'La cueva de Devetashka es tan alta que dentro vuelan bandadas enteras y ningún pájaro se siente encerrado. La luz viene de arriba, por siete agujeros del techo, y cae en círculos sobre el musgo verde. Aquí durmieron cazadores de la Edad de Piedra, luego hubo almacenes militares, y ahora los anfitriones son murciélagos. Cruza el puente, habla bajo y déjales a ellos la parte oscura.',
  },
};
