import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'El emperador Nicéforo selló el tesoro de Krum e incendió su palacio. “Has vencido”, mandó decirle el kan. “Toma lo que quieras y vete”. Nicéforo se rio. Entonces, entre la ceniza, llegó una mujer sin una mota encima. “Ya que no quieres irte”, dijo, “no te irás”. Tres noches después el paso estaba cerrado por los dos lados. Al poco tiempo Krum alzó la copa en un brindis. La copa aún se reía.',
  historyBg:
    'Pliska es la primera capital de la Bulgaria del Danubio. En 811 Nicéforo I la incendia, pero a la vuelta muere con su ejército. Por orden de Krum forran de plata el cráneo del emperador y lo convierten en copa.',
  funFactBg:
    'El cronista escribe que Krum invitaba a su mesa a los príncipes eslavos y bebía con ellos de la insólita copa. No dice si alguno se negó.',
  folkTaleBg:
    'En el pasadizo bajo el palacio vivía una dragona. Nadie la echaba, porque en invierno calentaba el suelo. Cuando ardió la ciudad, una niña se escondió con ella. “¿Cuánto espero?”. “Hasta que se enfríe”, dijo la dragona, y la arropó con la cola. La niña se durmió. Cuentan que salió en medio de un campo con ovejas, saludó al pastor en nombre del kan y preguntó por dónde se iba al palacio. El pastor miró alrededor. No quedaba ni ceniza.',
  beliefsBg:
    'Un ladrillo de Pliska no se coge de recuerdo: quien se lo lleva a casa sueña con un incendio y despierta con olor a humo en el pelo. Si lo devuelve a su sitio, pronto encuentra algo que había perdido hacía mucho.',
};
