import type { FactTexts } from '../../language';

export const texts: FactTexts = {
  '6-1': {
    text: 'Hoy es el Día del Niño. La regla es sencilla: la ruta la elige el más pequeño del coche.',
    cta: 'Elige un sitio con niños',
  },
  '6-2': {
    text: 'Hoy, a las doce en punto del mediodía, suenan las sirenas y todo el país se para un minuto: por Bótev y por todos los que son como él.',
    cta: 'Visita Okolchitsa',
  },
  '6-3': {
    text: 'Según el calendario antiguo, hoy es la noche de los nestinari. En el pueblo de Balgari las brasas se extienden en la plaza.',
    cta: 'Visita Malko Tarnovo',
  },
  '6-4': {
    text: 'El “Radetzky” de hoy se construyó con el dinero de más de un millón de niños. Recogían papel y hierbas.',
    cta: 'Visita el barco',
  },
  '6-5': {
    text: 'Hoy es el Día del Medio Ambiente. En los bosques búlgaros aún viven osos, lobos y linces, pero evitan a los turistas.',
    cta: 'Camina sin ruido',
  },
  '6-6': {
    text: '¿Sabías que junto a los Siete Lagos de Rila, en agosto, miles de personas de blanco reciben el día bailando en círculo?',
    cta: 'Visita los lagos',
  },
  '6-7': {
    text: 'Las primeras cerezas se atan de dos en dos y se llevan en la oreja. No hay pendientes más bonitos a principios de junio.',
    cta: 'Busca dónde comer bien',
  },
  '6-8': {
    text: 'El pico Vihren es de mármol. Por eso brilla hasta cuando no hay nieve.',
    cta: 'Visita el Vihren',
  },
  '6-9': {
    text: 'Las luciérnagas brillan a principios del verano y se apagan en cuanto alguien enciende una linterna.',
    cta: 'Sal al anochecer',
  },
  '6-10': {
    text: '¿Sabías que en el refectorio del monasterio de Bachkovo hay una mesa de mármol de 1601?',
    cta: 'Visita Bachkovo',
  },
  '6-11': {
    text: 'El día de San Bartolomé el sol da la vuelta, decían los viejos: se va hacia el invierno y se pone la zamarra.',
    cta: 'Atrapa el sol',
  },
  '6-12': {
    text: 'Las rutas largas por el Balcán empiezan en el pico Kom. Hasta el mar, en Emine, hay más de seiscientos kilómetros.',
    cta: 'Visita el pico Kom',
  },
  '6-13': {
    text: 'Los segadores salen con el fresco y paran en cuanto suenan los grillos. El heno huele mejor que nunca a mediodía.',
    cta: 'Elige una pradera',
  },
  '6-14': {
    text: '¿Sabías que en la iglesia de Boyana, junto a Sofía, la gente de las paredes sonríe desde 1259?',
    cta: 'Descubre una iglesia con siglos',
  },
  '6-15': {
    text: 'El día de San Vito la dueña sacaba la ropa del arcón para que la viera el sol. Las polillas no vienen de fiesta.',
    cta: 'Visita una casa del Renacimiento nacional',
  },
  '6-16': {
    text: 'El agua de Raysko Praskalo cae desde más de ciento veinte metros. No hay en Bulgaria cascada permanente más alta.',
    cta: 'Visita la cascada',
  },
  '6-17': {
    text: 'La lavanda florece y el aire zumba. Bulgaria es de los mayores productores de aceite de lavanda del mundo.',
    cta: 'Encuentra un campo lila',
  },
  '6-18': {
    text: '¿Sabías que los Puentes Maravillosos del Ródope eran una cueva? Se cayó el techo y quedaron dos trozos.',
    cta: 'Visita los puentes',
  },
  '6-19': {
    text: 'El ingenio del oeste búlgaro tiene refranes para todo. Para un viaje largo dice: “Despacio, que tenemos prisa”.',
    cta: 'Ve despacio',
  },
  '6-20': {
    text: 'Las orquídeas no crecen solo en macetas. En Strandzha y el Ródope oriental hay decenas de especies silvestres.',
    cta: 'Sal a buscarlas',
  },
  '6-21': {
    text: 'El día más largo ya está aquí. Del alba a la puesta de sol hay más de quince horas: dan para una cumbre, una fortaleza y un helado.',
    cta: 'Elige tres sitios',
  },
  '6-22': {
    text: '¿Sabías que en Tatul, en el Ródope, los tracios tallaron una tumba en lo más alto de la roca, bajo el cielo?',
    cta: 'Visita Tatul',
  },
  '6-23': {
    text: 'Esta noche se cogen hierbas. La corona de San Juan lleva setenta y siete flores y media: la media, para la enfermedad sin nombre.',
    cta: 'Encuentra hierbas',
  },
  '6-24': {
    text: 'Es San Juan. El sol, dicen, baila al salir, y quien pasa por la gran corona de flores está sano todo el año.',
    cta: 'Recibe el amanecer',
  },
  '6-25': {
    text: 'En Etar el agua mueve un molino, un torno y una lavadora. Las alfombras se lavan en una cuba de madera, sin detergente.',
    cta: 'Visita Etar',
  },
  '6-26': {
    text: 'Los pimientos aún están verdes y las abuelas ya cuentan los tarros. En Bulgaria el verano se guarda en el sótano.',
  },
  '6-27': {
    text: 'Tal día como hoy, en 1877, las tropas cruzan el Danubio en Svishtov. Antes del amanecer ya están en la orilla búlgara.',
    cta: 'Descubre un sitio junto al Danubio',
  },
  '6-28': {
    text: '¿Sabías que en la cueva Saeva Dupka se dan conciertos? Su acústica está lista desde hace millones de años.',
    cta: 'Visita Saeva Dupka',
  },
  '6-29': {
    text: 'Hoy es San Pedro. En la mesa hay pollo tierno y manzanitas tempranas, y los dos llevan el nombre del santo.',
  },
  '6-30': {
    text: 'Las casas viejas de Sozopol son de piedra abajo y de madera arriba. Abajo se guardaban el vino y las redes.',
    cta: 'Visita Sozopol',
  },
};
