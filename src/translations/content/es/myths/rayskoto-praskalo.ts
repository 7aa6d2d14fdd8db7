import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Una samodiva se enamoró de un pastor. Él envejecía, ella no. Subió a la misma cima y pidió al cielo un poco del agua que devuelve los años. El cielo le llenó el cuenco de las manos. Mientras bajaba, el agua se le escurrió entre los dedos y cayó por la roca. Volvió a por más. Y a por más. El pastor hace mucho que no está. Pero las samodivas, cuentan, no saben contar los años, y ella sigue llevando agua.',
  historyBg:
    'La cascada del pico Bótev mide ciento veinticuatro metros y medio, más que ninguna otra cascada permanente de Bulgaria. Debajo está el refugio Ray, y alrededor empieza la reserva Dzhendema.',
  funFactBg:
    '“Dzhendem” significa infierno. Así que en el Balcán el paraíso y el infierno son vecinos, y entre los dos hay un sendero señalizado.',
  folkTaleBg:
    'Una madre enfermó, y sus tres hijos salieron a buscar agua viva. El primero llenó el cántaro donde el chorro es más fuerte. El segundo lo llenó donde es más claro. El tercero se sentó a esperar. “¿A qué esperas?”. “A que deje de correr”. A mediodía el agua se quedó un instante colgada en el aire, inmóvil. El niño cogió tres gotas. La madre bebió, se sentó en la cama y, se ríen en Kalofer, lo primero que preguntó fue por qué ese niño estaba empapado.',
  beliefsBg:
    'El primer puñado de agua se devuelve a la roca, el segundo es para los ojos, el tercero, para el camino. Si ves el arcoíris en las salpicaduras, no pidas nada en voz alta: a las samodivas les gusta cumplir al pie de la letra.',
};
