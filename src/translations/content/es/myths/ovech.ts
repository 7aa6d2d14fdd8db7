import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Dos canteros cavaban el pozo en la roca: uno arriba, otro abajo, y la cuerda entre los dos era cada vez más larga. “¿Hay agua?”, gritó un día el de arriba. “Hay”, contestó una voz desde el fondo. Subió el cubo lleno. Y entonces vio a su compañero llegar por el puente con el pan bajo el brazo. Se había quedado dormido. Cuentan que desde entonces la cuerda del pozo se tensa sola en cuanto alguien se asoma.',
  historyBg:
    'Ovech está en una meseta cortada a pico sobre Provadia, a la que se llega por un puente sobre el abismo. El pozo se hunde decenas de metros en la roca, para que la fortaleza tuviera agua en los asedios.',
  funFactBg:
    'La meseta parece un barco de piedra encallado sobre la ciudad. Quizá sea el único barco a bordo del cual se guarda un pozo.',
  folkTaleBg:
    'Krali Marko bajó el cubo al pozo, y el talasam lo agarró por abajo. “¡Suelta!”. “¡Suelta tú!”. Tiraron de la mañana a la noche, hasta que la cuerda se quedó fina como un pelo. “Oye”, se cansó Marko, “sube y bebemos juntos, que solo no me sabe bien”. En el pozo se hizo el silencio. El cubo subió lleno, y dentro flotaba también un cuenco de barro. Alguien ahí abajo, dicen en Provadia, llevaba cien años esperando que lo invitaran.',
  beliefsBg:
    'A mediodía no se mira en el pozo: ves tu cara, y a veces parpadea a destiempo. Si alguien tira una piedrecita, los viejos cuentan. Si se oye el agua antes de diez, dicen: “El dueño está en casa”.',
};
