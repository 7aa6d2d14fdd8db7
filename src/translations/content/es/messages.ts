/*
 * Supplies the Spanish wording for shop replies, point transfers, labels for point gains and the
 * five onboarding slides. It is one constant of plain data: nothing here runs logic, formats a
 * value or picks a message, so a reader of the object takes a string by its group and key. The
 * group and key names are identifiers and stay in English, while the values carry the translation.
 * The type import is erased when compiled and serves only to check the object's shape. No string
 * has a placeholder, so figures such as limits and totals are fixed parts of the sentences.
 */
import type { NamesOf } from '../names';

/**
 * The annotation makes the compiler check this literal against NamesOf<'messages'>, so a key
 * renamed here alone breaks the match. Limits are typed into the prose: transfers state a minimum
 * of 50, a maximum of 5.000 and 10 a day, and stamps 2 a month. Changing an enforced limit
 * elsewhere leaves these sentences as they are. The dot in 5.000 is the Spanish thousands
 * separator, so it reads five thousand, not five. onboarding is an array, so its slides are told
 * apart by position: index 0 is 'Visita un sitio', and moving an entry changes which text each
 * index yields.
 */
export const messages: NamesOf<'messages'> = {
  shop: {
    tooPoor: 'No tienes suficientes puntos.',
    noCard: 'No se encontró la carta.',
    notForSale: 'Esta carta no está a la venta.',
    cardOwned: 'Ya tienes esta carta.',
    allOwned: 'Ya tienes todas las cartas de esta rareza.',
    onlyOnTheSpot: 'Este sitio hay que visitarlo en persona.',
    stampOwned: 'Ya tienes este sello digital.',
    visited: 'Ya has visitado este sitio en persona.',
    noStampsLeft: 'Has llegado al límite de 2 sellos digitales este mes.',
    noBooster: 'No se encontró el potenciador',
    boosterActive: 'Ya tienes un potenciador activo',
    tooPoorForBooster: 'No tienes suficientes puntos',
    noReward: 'No se encontró la recompensa.',
    rewardOwned: 'Ya tienes esta recompensa.',
  },
  transfer: {
    signIn: 'Tienes que iniciar sesión.',
    least: 'El envío mínimo es de 50 puntos.',
    most: 'El envío máximo es de 5.000 puntos.',
    toOneself: 'No puedes enviarte puntos a tu propia cuenta.',
    nobody: 'No se ha encontrado a este jugador.',
    limit: 'Has llegado al límite de 10 envíos al día.',
    failed: 'No se pudieron enviar los puntos.',
  },
  gains: {
    bonus: 'Bonus',
    group: 'Grupo',
    dailyChallenge: 'Reto diario',
    visit: 'Sitio visitado',
  },
  onboarding: [
    {
      title: 'Visita un sitio',
      subtitle:
        'Descubre 219 sitios nacionales, naturales y turísticos de toda Bulgaria. Ve allí y registra tu visita con el GPS.',
      bullets: [
        { text: 'Registro por GPS: la prueba de que estuviste allí' },
        { text: 'Un sello único para cada sitio' },
        { text: 'Gana puntos de experiencia y sube de nivel' },
      ],
    },
    {
      title: 'Desbloquea héroes e historias',
      subtitle: 'Las visitas desbloquean héroes históricos, cartas, artefactos y leyendas.',
      bullets: [
        { text: '24 personajes históricos con sus biografías' },
        { text: 'Narración y vídeos' },
        { text: 'Música y poesía de la época' },
      ],
    },
    {
      title: 'Completa misiones',
      subtitle: 'Sigue 12 rutas temáticas, como “El Levantamiento de Abril” o “El Camino de Levski”.',
      bullets: [
        { text: 'Medallas de bronce, plata y oro' },
        { text: 'Recompensas únicas al terminar' },
        { text: 'Mira escenas históricas y artefactos a través de tu cámara' },
      ],
    },
    {
      title: 'Mitos y colecciones',
      subtitle:
        'Colecciona cartas, artefactos en 3D e insignias, y descubre los mitos y leyendas de Bulgaria.',
      bullets: [
        { text: 'Cartas de héroes de todas las épocas' },
        { text: 'Insignias por tus logros' },
        { text: 'Monstruos, objetos mágicos y lugares místicos' },
      ],
    },
    {
      title: '¡Llega antes que nadie!',
      subtitle: 'Compite con otros viajeros, sube de nivel y demuestra a todos cuánto sabes de Bulgaria.',
      bullets: [
        { text: 'Clasificación mensual con premios' },
        { text: 'Guía de IA: pregunta por cualquier lugar' },
        { text: 'Comparte tus logros' },
      ],
    },
  ],
};
