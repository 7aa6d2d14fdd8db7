/*
 * Maps myth card ids to short Spanish tales, one string per card, for lookup by id. The ids are
 * language-neutral keys and the values hold the translated prose, so a translator edits only the
 * right-hand side. Each tale is a single paragraph with no line breaks, markup or placeholders,
 * and can be used exactly as stored. The entries don't refer to each other in code, but several
 * share characters and places, so their wording has to agree across cards. The imported type is
 * used only for compile-time checking and leaves nothing behind at run time.
 */
import type { MythCardTexts } from '../language';

/**
 * Keys contain hyphens, so they need quotes here and brackets when read: texts['myth-hala'] gives
 * the tale that opens 'La hala es una nube negra con ojos', while texts['myth-Hala'] is undefined,
 * since the match is exact. Match a tale to its key, not its theme: 'myth-stobski' and
 * 'myth-kamenata-svatba' both tell of a wedding turned to stone, with different culprits.
 * Recurring names such as Marko, Hitar Petar, Tarnovo and 'lamia gris' are spelled out in each
 * string, so a new spelling must be repeated in each card that uses it. Speech runs inline without
 * quotation marks; a straight apostrophe would end the string unless escaped.
 */
export const texts: MythCardTexts = {
  'myth-orpheus':
    'En cuanto Orfeo tocaba la lira, los ríos frenaban y los lobos se tumbaban junto a los corderos. Por amor a Eurídice bajó vivo al reino de los muertos y conmovió hasta a Hades. Se volvió demasiado pronto y la perdió para siempre. Hoy es la voz del Ródope y de toda canción cantada de corazón.',
  'myth-evridika':
    'Eurídice era una ninfa del bosque y la novia más feliz del Ródope. Una serpiente la mordió en la hierba y su risa se apagó. Orfeo casi la sacó de la oscuridad, pero se volvió y la perdió para siempre. Desde entonces sabemos que el amor pide también confianza.',
  'myth-dionysus':
    'Dioniso vagaba por el mundo con una corona de hiedra y una ruidosa pandilla de sátiros. Enseñó a la gente a plantar viñas, a cantar y a olvidar un rato sus penas. En las montañas de Tracia sus sacerdotes adivinaban el futuro en la llama viva. Hoy revive en cada vendimia alegre.',
  'myth-krali-marko':
    'Marko era un pastorcillo débil hasta que vio al bebé de una samodiva dormido a pleno sol. Le hizo sombra con unas ramas y se sentó a cuidarlo. En agradecimiento, la samodiva lo amamantó y se convirtió en el héroe más fuerte bajo el cielo. Sus huellas aún se ven en las piedras.',
  'myth-sharkolia':
    'Sharkolia no dejaba que nadie más lo ensillara. Marko eligió el caballo porque fue el único al que no pudo voltear por la cola, y desde entonces compartía con él el vino: una copa para el héroe, otra para el caballo. Donde los dos saltaban una montaña, quedaba en la roca la huella de un casco llena de lluvia.',
  'myth-bozdugan':
    'Nadie salvo Marko podía despegar esta maza del suelo. Cuando el mundo se llenó de fusiles, el héroe se entristeció y la lanzó hasta el mar. Dijo: cuando la maza salga a flote, nacerá otro héroe como yo. Desde entonces los pescadores miran sus redes dos veces.',
  'myth-bonus-marko':
    'Los viejos no creían que Marko hubiera muerto. Decían que duerme en una cueva profunda y que su sable está clavado en la roca de encima. Cada año la hoja asoma lo que mide un grano. Cuando salga entera, el héroe bostezará, se estirará y buscará su caballo.',
  'myth-hitar-petar':
    'Hitar Petar no tenía oro ni sable, solo un bolsillo remendado y la lengua rápida. Ricachones, jueces y comerciantes venían a ganarle mintiendo y se iban con una bolsa menos. Lo ganado lo repartía en risas y en pan. Por eso en los cuentos envejece, pero nunca pierde.',
  'myth-hp-dqvola':
    'Petar y el Diablo sembraron juntos un campo. El Diablo pidió la mitad de arriba, y Petar plantó cebollas. Al año siguiente el maligno escogió la de abajo, y en el campo creció trigo. Entonces el Diablo tiró la azada y juró no volver a ponerse a trabajar con un búlgaro.',
  'myth-hp-gostilnichar':
    'Un pobre sostenía su mendrugo sobre el vapor del caldero y así se lo comía. El fondista le pidió dinero por el olor. Hitar Petar sacó una bolsa, la hizo sonar junto a su oreja y dijo: él come aroma, tú cobras tintineo. Toda la fonda se reía, y el caldero hervía que hervía.',
  'myth-nastardin':
    'Nasreddin Hodja pidió a Hitar Petar que le contara una mentira. Me he dejado en casa el saco de las mentiras, respondió Petar; déjame el burro para traerlo y tú sujeta esta pared, que se cae. El hodja la sujetó hasta la noche. La pared seguía en su sitio; el burro era lo que faltaba.',
  'myth-zmej-goryanin':
    'El dragón vivía en lo alto de las rocas y guardaba el pueblo que había debajo. Si asomaba una nube de granizo, salía volando con fuego bajo las alas y luchaba con las halas hasta salvar los campos. De noche bajaba a la fuente para mirar a una muchacha. Ella languidecía y no decía a nadie por qué.',
  'myth-karakondjul':
    'El karakondjul solo sale en los Días Sucios, de Navidad a la Epifanía. Espera en puentes y cruces a los que se retrasan, se les sube encima y los obliga a llevarlo hasta el alba. En cuanto canta el primer gallo, salta al río. Por eso esas noches la gente sensata se queda en casa.',
  'myth-lamya':
    'La lamia se tumbó sobre el manantial y cortó el agua a todo el campo. La gente suplicaba, lloraba y cavaba en vano, hasta que llegó san Jorge en un caballo blanco. De sus cabezas cortadas corrieron tres ríos: uno de trigo, otro de vino y el tercero de leche y miel.',
  'myth-vampir':
    'El vampiro venía a oscuras, callado como la niebla sobre el mar, y contaba las casas con los ojos cerrados. Las viejas sabían cómo pararlo: esparcían mijo ante el umbral. Él no podía pasar sin contar los granos, y aún contaba cuando cantaba el primer gallo.',
  'myth-madara':
    'En el acantilado de Madara, cuentan, hay una puerta sin cerradura. Se abre un instante, cuando el primer rayo toca al jinete de piedra, y quien la cruza oye sus cascos. Nadie la ha visto dos veces. Pero todo el que ha estado abajo al amanecer habla en voz baja.',
  'myth-baba-vida':
    'Un noble del Danubio tenía tres hijas: Vida, Kula y Gamza. Las dos pequeñas se casaron con prisas, y sus maridos se lo bebieron y gastaron todo. Vida no tomó a ninguno. Levantó una fortaleza de muros gruesos y recogió a sus hermanas tras ellos. La gente la llamó Baba Vida, la abuela Vida.',
  'myth-pliska':
    'El emperador Nicéforo entró en Pliska, rompió los sellos del tesoro de Krum y se rio. Tomó el camino a casa con carros llenos de botín, pero en el paso lo esperaban muros de madera y búlgaros despiertos. Desde entonces dicen: el oro de Pliska se puede coger, pero no llevárselo.',
  'myth-magura':
    'Hace miles de años alguien entró en la Magura con una antorcha y empezó a pintar las paredes con guano de murciélago. Mujeres con los brazos en alto, cazadores, animales, el sol. Qué celebran, ya nadie lo recuerda. Pero cuando la luz tiembla, el baile vuelve a empezar.',
  'myth-sozopol':
    'En Apolonia había un Apolo de bronce, alto como una casa de cuatro pisos, y los barcos lo veían de lejos. Los romanos se lo llevaron como botín y se perdió su rastro. Pero los pescadores creen que el dios mira hacia su casa: por eso aquí el sol sale directamente del mar.',
  'myth-bolata':
    'Las rocas rojas de Bolata esconden tan bien la bahía que desde el mar solo la encuentra quien ya ha estado en ella. Cuentan que los piratas entraban aquí con los faroles apagados y se repartían el botín en la arena. Un cofre no les dio tiempo a repartirlo. El oleaje aún lo hace rodar por las noches.',
  'myth-aladja':
    'El último monje de Aladzha, dicen, sigue recorriendo las celdas blancas de la roca. Si se encuentra a alguien en el bosque, le pregunta si nacen niños y si cantan los pájaros. Cuando oye que todo va bien, asiente y se deshace entre los árboles. Quiere decir que aún no es hora de entregar las llaves.',
  'myth-vihren':
    'En el Vihren vivía Perún, el señor de los truenos. Cuando se enfadaba, tiraba rayos a los picos vecinos, y cuando estaba contento soltaba el torbellino a bailar por el mármol. Los montañeros todavía se quitan el gorro arriba. Unos por respeto; otros, porque ya se lo ha llevado el viento.',
  'myth-rilski-ezera':
    'En Rila vivían un gigante y una giganta que se querían más que a nada. Cuando las fuerzas malignas los separaron, ella lloró y sus lágrimas llenaron siete huecos de la roca. El más alto es claro como una Lágrima, y en el Ojo la montaña se ve tal como fue.',
  'myth-rilski-manastir':
    'El zar Pedro envió al ermitaño Juan una copa llena de oro y una fuente de fruta. San Juan se quedó la fruta y devolvió el oro: a mí no me hace falta, y tú tienes soldados y pobres. Los dos se inclinaron de lejos, cada uno desde su colina.',
  'myth-stobski':
    'Una boda pasaba por Stob cuando el viento levantó el velo de la novia. El padrino la vio, olvidó quién era y quiso besarla. El cielo se oscureció y toda la boda se convirtió en piedra: la novia, los invitados y hasta las zurnas. La lluvia les lava los sombreros hasta hoy.',
  'myth-melnishki':
    'La lluvia cortó, el viento alisó, y de la arena de Melnik crecieron torres, setas y sables. Al anochecer sus sombras se mueven, y jurarías que la ciudad tiene otra ciudad detrás. En ella viven samodivas, dicen los viejos bodegueros, y son ellas las que beben de los barriles.',
  'myth-vratsata':
    'Dos rocas guardan el camino al Balcán como una puerta abierta, y la ciudad de más allá tomó de ahí su nombre. Cuentan que de noche la puerta se entorna para que la montaña descanse. Quien llega tarde tiene que llamar tres veces en la piedra y decir una buena palabra.',
  'myth-bozhiya-most':
    'Unos refugiados con niños en brazos llegaron a un río crecido, y detrás ya se oían los caballos de sus perseguidores. Rezaron por un camino, y la roca se curvó sobre el agua como un arcoíris. Pasó hasta el último. Desde entonces nadie ha logrado construir un puente que aguante tan firme.',
  'myth-samodiva':
    'Las samodivas bailan a la luz de la luna hasta que la hierba se tumba en círculo. Un pastor escondió la camisa de la más joven, y ella se fue con él. Amasaba, tejía y callaba. En el bautizo de su hijo pidió la camisa, para un solo baile. A la tercera vuelta sus pies ya no tocaban el suelo.',
  'myth-hala':
    'La hala es una nube negra con ojos. Por donde pasa, el trigo sigue derecho, pero las espigas están vacías. Contra ella salen los dragones y el zduhach: un hombre que se duerme en plena labranza mientras su alma pelea arriba. Por eso a un labrador dormido no se le mueve. Su alma tiene que encontrar por dónde entrar.',
  'myth-talasam':
    'Los maestros midieron con un hilo la sombra de un caminante y emparedaron el hilo, para que la torre no cayera. A los cuarenta días el hombre se acostó y no se levantó. Desde entonces ronda los muros y los sostiene con la palma de la mano. Al buen dueño no le hace daño. Solo quiere que se sepa que está ahí.',
  'myth-yuda':
    'La yuda se peina sobre la poza profunda y deja flotar su cabellera. Quien alarga la mano cree haber agarrado algas. Si se levanta la niebla, llama desde ella con la voz de alguien a quien echas de menos. A ti no te conoce. Conoce a quien tú esperas.',
  'myth-zmeyitsa':
    'La dragona eligió a un pastor que cantaba cuando se creía solo. Su rebaño daba más leche, y los perros dejaron de ladrar. Quiso casarse con otra, y sobre la boda se juntó una nube tan grande como el corro del baile. Solo encontraron su gorro, seco entre los charcos.',
  'myth-sura-lamia':
    'La lamia gris exigía de la ciudad una persona al día. Ataron en la orilla a la hija del zar. Un jinete desconocido se durmió en su rodilla, y ella lo despertó con una lágrima. Él cortó la cabeza que comía. Le quedó la que escucha. Por eso los pescadores no la nombran.',
  'myth-hades':
    'Cuando los hermanos se repartieron el mundo, a Hades le quedó lo que nadie quiso. Al final todo acaba siendo suyo, por eso no tiene prisa. Una sola vez sonó una lira en su reino. La escuchó entera y dejó marchar a una sombra. Dicen que a veces sube hasta el umbral y aguza el oído.',
  'myth-bolyarin':
    'Cuando cayó Tarnovo, un boyardo se quedó en su puesto. No había quien le dijera que su guardia había terminado. De noche se inclina ante una puerta que ya no existe y mira las manos de los visitantes. Quien se lleva una piedra de la muralla oye pasos en su propio pasillo.',
  'myth-nav':
    'Los navi son almas a las que nadie despidió. Vuelan de noche como pájaros sin plumas y lloran. Solo temen el silencio, por eso se posan bajo el alero donde alguien cuenta un cuento. Si oyes llorar desde el cielo, lanza agua hacia arriba y dales un nombre. El llanto cesa, y en el umbral queda una pluma.',
  'myth-cherniq-starec':
    'La Muerte fue a buscar a un cantero, y él le pidió que esperara hasta que pusiera la última piedra. Ella aceptó. Desde entonces el anciano de negro se ocupa de que ningún muro se termine. Por la mañana, en la obra fresca siempre falta una piedra.',
  'myth-kamenata-svatba':
    'El viento levantó el velo, y el suegro envidió a su hijo solo un instante. Fue el primero en volverse de piedra; después, los invitados, riendo como estaban. La novia pidió seguir viva lo justo para acabar de llorar. Ante ella hay agua hasta en la peor sequía. Solo el novio sigue sin entenderlo.',
  'myth-kamenite-gabi':
    'Unos bandidos persiguieron a cuatro hermanas por el campo. Ellas se juntaron espalda con espalda y rogaron al cielo que no las entregara. Cuando se posó el polvo, había allí cuatro piedras con sombrero. El halcón de la mayor se posó en la más alta. Dicen que sus bisnietos aún lo hacen.',
  'myth-pobiti-kamani':
    'Un joven pidió el secreto de la inmortalidad. Escribe mi nombre con piedras, le respondió el cielo. Año tras año alineó columnas, hasta que vio que su amada había encanecido esperándolo. Dejó caer la última piedra en la arena y fue hacia ella. El nombre sigue sin terminar.',
  'myth-kaliakra':
    'La fortaleza ardía, y en la punta del cabo quedaban cuarenta muchachas. Trenzaron juntas sus cabelleras para que ninguna se quedara sola, se dieron la mano y avanzaron hacia el mar. Con viento del norte, los pescadores aún oyen su canción. Si cuentas las voces, salen cuarenta y una.',
  'myth-trapezitsa':
    'Cuando cayó Tarnovo, en la colina quedó una mesa puesta. A un cantero se le hizo de noche allí arriba y vio boyardos de rostro pálido y un sitio vacío con un nombre escrito. No soy yo, dijo, aunque no sabía leer. Todavía no, asintió el más viejo, y enderezó el cuchillo junto al plato.',
  'myth-patriarshia':
    'El verdugo alzó la espada sobre el patriarca Eutimio, y el brazo se le quedó arriba, como si ya no fuera suyo. El anciano rezó por él, y la espada cayó sola. Lo mandaron al destierro. Toda la ciudad lo siguió hasta la última curva, y detrás de todos iba el verdugo.',
  'myth-kaleto':
    'Cada ejército que abandonaba el Kaleto dejaba un centinela y le prometía volver. El tracio, el romano y el búlgaro siguen esperando. De noche encienden un fuego común. Un muchacho se durmió en el muro y se despertó tapado con tres capas. Al salir el sol se volvieron hierba.',
  'myth-krushunski':
    'Las samodivas se bañaban aquí y tendían sus camisas en la roca. Un joven vino a oscuras a robar una, pero las camisas eran miles, todas mojadas. Al alba se volvieron de piedra tal como estaban. Él sigue buscando la de ella. Por eso gotea: las escurre una a una.',
  'myth-raysko-praskalo':
    'Una samodiva se enamoró de un pastor. Él envejecía, ella no. Subió a la cumbre y pidió al cielo agua que devuelve los años. Al bajar, el agua se le escurrió entre los dedos y cayó por la roca. Volvió a por más. El pastor hace mucho que no está, y ella sigue llevándola.',
  'myth-nesebar':
    'En las mañanas tranquilas los pescadores ven calles bajo sus barcas. Uno se zambulló a por su ancla y llegó a un portón con una argolla reluciente. Llamó, por educación, y no pasó nada. Esa misma noche, a tres calles de la orilla, su mujer oyó una voz bajo el suelo: ¿quién es?',
  'myth-ropotamo':
    'La lamia gris entraba del mar al río y acechaba las barcas, y desde la roca la miraba un león. Alargó la garra hacia un niño dormido, y el león saltó. El agua se cerró sobre los dos. Por la mañana, desde la roca miraba una cabeza de piedra, y en el río flotaban nenúfares blancos.',
  'myth-begliktash':
    'El sacerdote de Begliktash empujaba cada día una piedra, y el tiempo avanzaba. Una madre con su niño enfermo le pidió un día más. Él no empujó la piedra, y el sol se detuvo sobre el bosque. El niño abrió los ojos. Entonces el sacerdote movió la piedra y encaneció al instante.',
  'myth-troyanski':
    'Un monje llevaba a Valaquia un icono de la Virgen con tres manos. Tres veces salió de casa del ermitaño, junto al río, y tres veces el caballo se volvió. La dejó allí y lloró. Desde la curva miró atrás: alguien le decía adiós desde el umbral, y el ermitaño estaba de brazos cruzados.',
};
