import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'az-sam-balgarche': {
    excerptBg:
      'Soy un niño búlgaro, y fuerte\nes la madre que me dio la vida;\nde belleza y bienes abundante\nes mi patria, mi tierra querida.',
    contextBg:
      'Vázov lo escribe para los niños cuando él mismo tiene ya el bigote blanco. Desde entonces no hay escuela en Bulgaria donde no lo hayan dicho en voz alta.',
    fullTextBg:
      'Soy un niño búlgaro, y fuerte\nes la madre que me dio la vida;\nde belleza y bienes abundante\nes mi patria, mi tierra querida.\n\nSoy un niño búlgaro. Amo\nnuestras verdes montañas;\nque me llamen búlgaro es\nla primera de mis alegrías.\n\nSoy un niño búlgaro y libre,\nen una tierra libre vivo;\ntodo lo búlgaro y lo nuestro\nlo amo, lo honro y lo cuido.\n\nSoy un niño búlgaro y crezco\nen días grandes, en tiempo glorioso;\nsoy hijo de una tierra hermosa,\nsoy hijo de un pueblo heroico.',
  },
  opulchentsite: {
    excerptBg:
      'Llevemos aún la vergüenza en la frente,\nlas marcas del látigo, huella del yugo;\nque el cruel recuerdo de días de oprobio\ncuelgue como nube en nuestro horizonte;',
    contextBg:
      'En agosto de 1877 unos miles de rusos y de voluntarios búlgaros defienden el paso de Shipka tres días contra un ejército mucho mayor. Cuando se acaban las balas, luchan con piedras. Vázov describe el combate en el último canto de “La epopeya de los olvidados”. Aquí están sus pasajes más conocidos.',
    fullTextBg:
      'Llevemos aún la vergüenza en la frente,\nlas marcas del látigo, huella del yugo;\nque el cruel recuerdo de días de oprobio\ncuelgue como nube en nuestro horizonte;\nque nos niegue la historia, que nos niegue el siglo,\nque sea trágico nuestro nombre; que\nla vieja Belasitsa y el nuevo Batak\nen nuestro pasado arrojen su sombra;\nque nos señalen con burlas hirientes\nlos grillos rotos y la marca infame\nque deja en el cuello todavía el yugo;\n¡que esta libertad nos sea un regalo!\n\nSea. Mas sabemos que en nuestro ayer\nbrilla algo nuevo, hay algo glorioso\nque hace latir con orgullo los pechos\ny engendra en nosotros sentimientos grandes;\nporque allá, en lo alto de la montaña\nque sostiene el cielo azul con los hombros,\nse alza una cumbre salvaje y famosa,\ncubierta de huesos y musgo sangriento,\nenorme monumento a una hazaña inmortal;\nporque en el Balcán hay un recuerdo,\nhay un nombre que vive por siempre\ny alumbra en la historia como una leyenda,\nun nombre nuevo, grande como los antiguos,\nglorioso, sin límites como Termópilas,\nque da una respuesta y lava la vergüenza\ny rompe los dientes a la calumnia.\n\n¡Oh, Shipka!\nTres días las jóvenes tropas\ndefienden el paso. Los valles del bosque\nrepiten temblando el rugir del combate.\n¡Asaltos terribles! Por duodécima vez\nlas hordas espesas trepan la ladera,\ny cuerpos la cubren, y sangre la baña.\n\n…\n\nEntonces Stoletov, nuestro general,\nrugió como el trueno: “¡Jóvenes voluntarios,\ncoronad Bulgaria con lauros de gloria!\n¡A vuestro valor el zar ha confiado\nel paso, la guerra y hasta a sí mismo!”\n\n…\n\n“Bulgaria entera nos mira ahora,\nla cumbre es alta: nos va a divisar\nsi huimos. ¡Mejor es morir!”\n\n…\n\nLos héroes, tan firmes como las rocas,\nreciben el hierro con pechos de hierro\ny se lanzan cantando a la lucha feroz\nal ver con certeza que van a morir…\n\n…\n\nUn instante más, y caerá la colina.\nDe pronto Radetzky llegó como un trueno.\n\nY aún hoy el Balcán, cuando empieza tormenta,\nrecuerda aquel día, resuena y envía\nsu gloria admirable, igual que un eco,\nde risco en risco y de siglo en siglo.',
  },
  'paisiy-vazov': {
    excerptBg:
      'Ciento veinte años… ¡Hondas tinieblas!\nAllá, en los altos bosques del Athos,\nrefugio escondido del mundo engañoso,\nlugar de oración, de descanso y de paz,',
    contextBg:
      'Una de las doce odas de “La epopeya de los olvidados”. Vázov se asoma, a través de los siglos, a una celda estrecha del monte Athos. Allí un monje pálido escribe con pluma de ganso el libro con el que empezará todo. Aquí van fragmentos de ella.',
    fullTextBg:
      'Ciento veinte años… ¡Hondas tinieblas!\nAllá, en los altos bosques del Athos,\nrefugio escondido del mundo engañoso,\nlugar de oración, de descanso y de paz,\ndonde se oye solo el bramido del Egeo\no el susurro eterno de los bosques,\no el son devoto de la grave campana,\nen una humilde celda hundida en el sueño\nun monje oscuro, ignorado y pálido\nante un débil candil escribía inclinado.\n\n¿Qué trazaba allí, pensativo y solo?\n¿Una nueva vida de santo, un sermonario\nempezado hace mucho, dejado, interrumpido\ny otra vez de noche a la luz retomado?\n¿Apuntaba allí señales divinas?\n¿Componía él mismo sermones piadosos\nen honor de algún célebre taumaturgo,\negipcio, heleno o del monte Athos?\n\n…\n\n¡De hoy en adelante la estirpe búlgara\ntiene una historia y se hace pueblo!\n\n…\n\nAsí hablaba aquel hombre, oculto en su celda,\nla mirada absorta, clavada en el futuro,\nque faltó a muchas vigilias y maitines\nmas nunca soltó la pluma de ganso\ny, contra el canon y la campana,\ntrabajó sin descanso, reposo ni sueño.\nAsí hablaba hace ciento veinte años\naquel monje arisco, no apto para el cielo,\ny lanzaba en secreto, entre la tiniebla,\nla primera chispa al alma del pueblo.',
  },
  'ot-batak-sam': {
    excerptBg:
      'Soy de Batak, señor. ¿Conoce usted Batak?\nAllá, tras los bosques… está muy lejos;\nno tengo padre ni madre: soy huérfano,\ny tiemblo un poco, ya viene el invierno.',
    contextBg:
      'En 1876 queman Batak por la insurrección y matan a la mayoría de sus habitantes. Vázov deja que un niño cuente lo que vio. El título completo es “Recuerdos de Batak (relato de un niño)”. Aquí está el principio de su relato. Da miedo. Si lo lees con niños pequeños, léelo antes a solas. En tu grabación la melodía es nueva.',
    fullTextBg:
      'Soy de Batak, señor. ¿Conoce usted Batak?\nAllá, tras los bosques… está muy lejos;\nno tengo padre ni madre: soy huérfano,\ny tiemblo un poco, ya viene el invierno.\nUsted no oyó hablar de Batak; yo soy de allí:\nrecuerdo la matanza y el tiempo terrible.\nÉramos nueve hermanos, y quedé yo solo.\nSi se lo contara, le daría miedo.\n\nCuando los mataron, señor, yo lo vi…\nCon un hacha, así… sobre el tajo;\ny yo lloraba, y tenía miedo.\nSolo mi hermano Penyo dio un gran grito…\nY expiró mi hermano… Y un bandido\nmató a mi abuela bajo el viejo alero,\ny corrió la sangre por nuestro canalón…\nYo era pequeño, y a mí no me mataron.\n\nEntonces mi padre salió de la casa\ncon el hacha en las manos y dijo algo…\nPero eran muchos: dispararon al punto\ny él cayó de espaldas, lo mató la bala.\nY mi madre salió, no sé de dónde,\ny sobre mi padre gritaba y lloraba…\nPero la mataron con un gran cuchillo;\npor eso, señor, ahora soy huérfano.',
  },
  'levski-epopeya': {
    excerptBg:
      'El monasterio es estrecho para mi alma.\nCuando un hombre viene aquí a arrepentirse,\ndebe olvidar el mundo y el pecado,\nhuir de tentaciones y buscar la paz.',
    contextBg:
      'Así imagina Vázov los pensamientos del diácono Ignatiy la noche antes de dejar el monasterio. Por la mañana el hábito cuelga del clavo, y por el camino va Vasil Levski. Estos son los primeros versos de la oda.',
    fullTextBg:
      'El monasterio es estrecho para mi alma.\nCuando un hombre viene aquí a arrepentirse,\ndebe olvidar el mundo y el pecado,\nhuir de tentaciones y buscar la paz.\nHoy mi conciencia me habla de otro modo.\nEste hábito negro que llevo encima\nno me reconcilia con estos cielos,\ny cuando en el templo levanto la voz\ny canto a Dios para ganar la gloria,\npienso que él escucha a los que sollozan\nen este valle de llanto, insufrible.\nY mi oración se pierde como el humo,\ny el Señor, enfadado, se tapa el oído\nal canto sagrado y al himno querúbico.\n\nPienso que las puertas del cielo\nnadie sabe hacia dónde se abren,\nque no es esta celda la que lleva allá,\nque por el mundo ruidoso es más corto el camino,\nque las lágrimas puras, que el llanto de viuda,\nque el sudor honrado del simple labriego,\nque la palabra amable, que la obra justa,\nque la santa verdad dicha con valor,\nque la mano hermana, sin orgullo ni ruido,\ntendida en secreto a algún desgraciado,\nson mucho más gratas al Señor del cielo\nque todos los himnos y troparios vanos.',
  },
  'pod-igoto': {
    excerptBg:
      'Aquella fresca tarde de mayo, el chorbadzhi Marko, sin gorro y en bata, cenaba con los suyos en el patio.',
    contextBg:
      'La novela empieza como una noche en casa: una parra, un farol, niños ruidosos y agua fría. Dentro de un rato alguien saltará la cerca, y de esta calma no quedará nada. Vázov la escribe en Odesa, lejos de su Sopot natal.',
    fullTextBg:
      'Aquella fresca tarde de mayo, el chorbadzhi Marko, sin gorro y en bata, cenaba con los suyos en el patio.\n\nLa mesa del amo estaba puesta, como de costumbre, bajo la parra, entre el chorro claro y frío del arroyo, que cantaba como una golondrina día y noche, y los altos y frondosos bojes que oscurecían junto al muro, verdes en invierno y en verano. El farol alumbraba colgado de la ramita de un lilo que inclinaba amistosamente sus lilas perfumadas sobre las cabezas de la familia.\n\nY la familia era numerosa.\n\nJunto a Bai Marko, su anciana madre y su esposa se sentaba alrededor de la mesa un enjambre de niños, grandes y pequeños, que, armados de cuchillos y tenedores, arrasaban en un instante panes y platos. Justificaban del todo el dicho turco: “somun düşmanları”, enemigos del pan.\n\nEl padre lanzaba de vez en cuando miradas bondadosas a aquellos trabajadores jadeantes, de dientes afilados y molinos indestructibles, sonreía y decía alegre:\n\n—¡Comed, hijos míos, que hay que crecer! ¡Pena, llena otra vez el cuenco!\n\nLa criada iba al chorro donde se enfriaba el vino generoso, lo llenaba y traía un hondo cuenco de porcelana.',
  },
  'vazov-edna-bulgarka': {
    excerptBg:
      'En la orilla izquierda del Iskar, frente a Lyutibrod, había un grupo de mujeres del pueblo. Esperaban su turno para cruzar el río en la barca.',
    contextBg:
      'Vázov oye esta historia real en el pueblo de Chelopek en 1899. La abuela Iliytsa lleva a su nietecito enfermo al monasterio y encuentra en el bosque a un hombre hambriento de la partida de Bótev. Lo esconde, aunque sabe lo que le espera si la atrapan. Así empieza el relato.',
    fullTextBg:
      'La tarde del 20 de mayo de 1876, el día en que la partida de Bótev fue derrotada en el Vola, en la montaña de Vratsa, y el propio Bótev cayó atravesado por la bala de la patrulla circasiana que mandaba el feroz jefe circasiano Dzhambalaz, en la orilla izquierda del Iskar, frente a Lyutibrod, había un grupo de mujeres del pueblo. Esperaban su turno para cruzar el río en la barca.\n\nLa mayoría apenas sabía lo que estaba pasando, y a algunas ni les importaba. El ir y venir de ruidosas patrullas, desde hacía dos días, más allá de Vratsa no las tocaba, y ellas seguían yendo a sus labores del campo. Es verdad que allí solo había mujeres: los hombres no se atrevían a salir.',
  },
  'vazov-otechestvo-ljubezno': {
    excerptBg:
      '¡Querida patria, qué hermosa eres!\n¡Qué azul maravilloso el de tu cielo sin fin!\n¡Cómo cambian tus paisajes, que me hechizan!',
    contextBg:
      'Escrito en Hisarya en 1882. Vázov recorre montañas y valles y siempre vuelve con el cuaderno lleno. Aquí pregunta: ¿por qué nosotros mismos conocemos tan poco nuestra tierra?',
    fullTextBg:
      '¡Querida patria, qué hermosa eres!\n¡Qué azul maravilloso el de tu cielo sin fin!\n¡Cómo cambian tus paisajes, que me hechizan!\nA cada mirada, nuevas y nuevas bellezas:\naquí alegres valles, allí montes gigantes,\nla tierra llena de flores, el cielo de brillantes…\n¡Querida patria, qué hermosa eres!\n\n¿Qué tierra es más rica y variada que tú?\nTú juntas en una todos los bienes y dones:\npan, seda, rosas, néctar, flores y frutos,\nla luz del Oriente, el aroma del Sur;\ntus bosques están llenos de armonía y frescor,\ntus valles, de rosas; los pechos, de bondad.\n¿Qué tierra es más rica y variada que tú?\n\nPatria, ¿no eres acaso digna de amor?\n¿Qué viajero ha podido dejarte sin suspiros?\n¿Quién tiene fuerza para olvidar tus paisajes?\n¿Qué no tienes? ¿Qué falta bajo tu manto azul\nsi Dios quisiera un día trasladar el Edén\ny poner junto al Hemo su hermoso paraíso?\nPatria, ¿no eres acaso digna de amor?\n\nEres un paraíso, sí; mas ¿quién te aprecia como debe?\nNi siquiera tus propios hijos te conocen,\n¡y tu nombre sagrado los avergüenza a menudo!\n¿Qué mundo hermoso queda aún oculto en ti?\n¿Qué secretos dormitan, qué riquezas, qué bellezas\npor tus valles, tus campos y tus alturas?\nEres un paraíso, sí; mas ¿quién te aprecia como debe?\n\nAy, vivimos en ti como auténticos extraños,\ny tu rostro admirable no nos conmueve ni atrae.\nEl ciervo en las montañas te quiere más que nosotros,\nmejor te conocen los cantores alados,\nmas nosotros no vemos nada, nada nos hace falta,\nnos basta con que des el techo y el pan,\n¡y en ti, madre, moriremos extraños!',
  },
  'tih-byal-dunav': {
    excerptBg:
      'El manso y blanco Danubio se agita,\nsusurra con alegría,\ny el “Radetzky” navega orgulloso\npor olas doradas.',
    contextBg:
      'Vázov escribe el poema en 1876, en cuanto oye que Bótev ha cruzado el Danubio con el barco “Radetzky”. Más tarde sus primeras estrofas se convierten en una marcha que conoce toda Bulgaria. En tu grabación la melodía es nueva: agua que mece un barco.',
    fullTextBg:
      'El manso y blanco Danubio se agita,\nsusurra con alegría,\ny el “Radetzky” navega orgulloso\npor olas doradas.\n\nMas cuando a lo lejos se divisa\nla orilla de Kozloduy,\nsuena un cuerno en el vapor,\nse despliega una bandera.\n\nJóvenes héroes búlgaros\naparecen allí,\nleones llevan en la frente\ny en los ojos, fuego.\n\nOrgulloso se alzó Bótev,\nsu joven jefe,\ny le habló al capitán\ncon el cuchillo en la mano:\n\n“Soy un voivoda búlgaro,\nestos son mis mozos;\nvolamos por la libertad\na verter hoy la sangre.\n\nVolamos a Bulgaria\npara darle ayuda\ny de la dura tiranía\npoder liberarla”.',
  },
};
