import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Los cuatro vientos se pelearon por la pradera y tiraban de ella, hasta que se quedó llana en medio del Balcán. Justo entonces se durmió en ella un niño perdido. Los vientos callaron y se sentaron en las cuatro puntas para que no tuviera frío. Lo encontraron por la mañana, seco, y la nieve se paraba a su alrededor en círculo. Por eso, cuentan, el centro de Bulgaria está aquí: donde cuatro vientos oyen una respiración.',
  historyBg:
    'Las praderas de Uzana están a unos 1.200 metros de altitud, sobre Gabrovo. Allí está señalado el centro geográfico de Bulgaria, y el lugar reúne desde hace generaciones a pastores, esquiadores y veraneantes.',
  funFactBg:
    'Los de Gabrovo tienen su explicación de por qué el centro está en su tierra: así todos los visitantes pagan lo mismo por el viaje y nadie se enfada.',
  folkTaleBg:
    'Llegó una hala a comerse el trigo. “Come”, dijo Hitar Petar, “pero antes te apunto, que luego os peleáis por quién ha sido”. Sacó un cuaderno. “¿Cómo te llamas?”. “Tengo mil gargantas”. “O sea, mil nombres. Dímelos por orden”. Hacia mediodía la hala se lio y volvió a empezar. Al anochecer se quedó ronca. Se fue con hambre, y Petar segó el campo y, juran en Gabrovo, escribió en la última hoja: “Se presentaron, no se les debe nada”.',
  beliefsBg:
    'Si una nube se pone a dar vueltas sobre la pradera, los pastores se ponen los gorros del revés para que la hala no reconozca a quien busca. Antes de una tormenta no se despierta a quien duerme: puede que sea él quien la sujeta.',
};
