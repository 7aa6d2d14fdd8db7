import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Cada ejército que dejaba Kaleto dejaba un centinela y le decía: “Volvemos”. El tracio esperaba. El romano esperaba. El búlgaro esperaba. Cuentan que de noche los tres encienden un mismo fuego y se entienden sin palabras. Un niño de Mezdra se durmió en el muro y despertó arropado con tres capas. Al salir el sol se volvieron hierba. Solo quedó una hebilla, y nadie sabe decir de qué ejército es.',
  historyBg:
    'En la colina sobre el Iskar vivía gente ya hace unos siete mil años. Después la fortifican tracios, romanos y búlgaros, y sus muros se ven hoy unos sobre otros.',
  funFactBg:
    'En Kaleto el tiempo se mide de arriba abajo: cuanto más hondo cavas, más viejos son los vecinos que encuentras.',
  folkTaleBg:
    'En Mezdra cuentan de un padre y una hija que jugaban al escondite entre los muros. Él la encontró enseguida, porque se reía. “¿Y quién es el otro que cuenta?”, preguntó. “¿Qué otro?”. Detrás del muro alguien contaba despacio, en una lengua que no conocían, y se notaba que procuraba no mirar. Los dos se miraron y se escondieron. No los encontró. Al día siguiente, en el mismo sitio, esperaba una corona de dientes de león, trenzada con cierta torpeza. Era para el ganador.',
  beliefsBg:
    'Quien sube primero a la colina por la mañana dice “relevo”. Entonces el viejo guardián puede sentarse hasta mediodía. Una vasija rota se deja donde está: él las recompone desde hace siglos y casi ha terminado.',
};
