import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  description: 'Once paradas tras los pasos de Vasil Levski: de la cuna en Karlovo a la posada de Kakrina.',
  outcome:
    'El 18 de febrero de 1873 ahorcan a Levski en las afueras de Sofía. Su tumba sigue sin conocerse, pero la red de comités sobrevive y tres años después da gente para el Levantamiento de Abril. Bótev y Vázov lo convierten en versos, y los búlgaros todavía lo llaman simplemente el Apóstol.',
  stages: [
    {
      title: 'El nacimiento del Apóstol',
      subtitle: '18 de julio de 1837',
      description:
        'Vasil Ivanov Kunchev nace en esta casa de Karlovo. Su padre, tintorero, muere pronto, y todo el peso cae sobre su madre, Gina. El niño canta bien, es buen alumno y la familia sueña con que sea sacerdote. Y llega a diácono, en efecto, pero después elige otro servicio.',
      keyFacts: [
        'En 1858 toma los hábitos con el nombre de Ignatiy',
        'El apodo Levski le viene de su salto de león en la Legión',
        'Un mechón de su pelo se guarda en la capilla junto a la casa',
        'Su madre, Gina Kuncheva, cría a cinco hijos',
      ],
      interactiveIdeas: ['Un paseo por el patio en 1837', 'Relato con la voz de la abuela Gina'],
    },
    {
      title: 'Sopot y el camino al pie del Balcán',
      subtitle: 'El monje del monasterio de San Salvador',
      description:
        'En el monasterio de encima de Sopot Levski se hace monje, y en el convento de monjas, abajo en la ciudad, encuentra más tarde un escondite. El pequeño Iván Vázov crece a unas calles de allí. Años después será él quien pinte con palabras al Apóstol tal como lo recuerdan todos.',
      keyFacts: [
        'El escondite del convento se puede ver todavía',
        'Vázov dedica al Apóstol la oda “Levski”',
        'Karlovo y Sopot están a pocos kilómetros',
        'La casa de Vázov arde en 1877 y se reconstruye',
      ],
    },
    {
      title: 'Lovech — la capital de la revolución',
      subtitle: 'La ciudad de las cartas secretas',
      description:
        'Lovech es el corazón del Estado secreto que Levski construye desde 1869. De aquí salen cartas cifradas, recibos y sellos, y el comité de la ciudad dirige todos los demás. El Apóstol entra y sale disfrazado, a veces ante las narices de los mismos gendarmes que lo buscan.',
      keyFacts: [
        'Levski se aloja a menudo en casa de Nikola Sirkov',
        'Velichka Hashnova lo esconde y lleva cartas',
        'En el museo se guardan armas del Apóstol',
        'Los estatutos de la organización los escribe el propio Levski',
      ],
      interactiveIdeas: ['Descifra una carta de Levski', 'Modelo 3D del sello del comité'],
    },
    {
      title: 'El monasterio de Troyan — escondite',
      subtitle: 'La puerta en el armario',
      description:
        'En el monasterio de Troyan los revolucionarios llevan hábito. El abad Macario encabeza un comité secreto formado por monjes, y en una de las celdas hay un armario de doble fondo. Si los perseguidores llaman a la puerta, el Apóstol desaparece entre dos paredes.',
      keyFacts: [
        'No se conoce otro comité formado solo por monjes',
        'La celda del escondite está abierta a los visitantes',
        'La iglesia la pintó Zahari Zograf',
        'El monasterio guarda el icono milagroso de la Virgen de las Tres Manos',
      ],
      interactiveIdeas: ['AR: abre el armario secreto'],
    },
    {
      title: 'Teteven — red revolucionaria',
      subtitle: 'El asalto de Arabakonak',
      description:
        'El comité de Teteven es de los más activos de la sierra. En septiembre de 1872 Dimitar Obshti, sin hacer caso a Levski, asalta el tesoro en el paso de Arabakonak, y con él van también hombres de Teteven. Empiezan las detenciones y toda la red queda en peligro.',
      keyFacts: [
        'El asalto es el 22 de septiembre de 1872',
        'Muchos de los condenados son desterrados a Diyarbakir',
        'Levski está en contra del robo, porque ve lo que vendrá después',
        'La ciudad está en el valle del río Beli Vit',
      ],
    },
    {
      title: 'Pleven — el bastión del norte',
      subtitle: 'El comité de 1869',
      description:
        'En su segundo viaje por el país, Levski funda en Pleven uno de los primeros comités secretos. Las reuniones se hacen en tiendas y posadas, y él es unas veces comerciante, otras monje y otras mendigo. El museo histórico ordena toda esta historia en las salas de un antiguo cuartel.',
      keyFacts: [
        'Anastas Hinov es de los primeros iniciados en Pleven',
        'Levski viaja con nombres y documentos ajenos',
        'Ocho años después, en Pleven se decide toda una guerra',
      ],
    },
    {
      title: 'Vratsa — el frente del oeste',
      subtitle: 'Hacia el oeste, hacia el Danubio',
      description:
        'Por Vratsa tiende Levski los hilos de la organización hacia el oeste. El comité sobrevive a su fundador: en mayo de 1876 son los de Vratsa quienes esperan a la partida de Hristo Bótev. El museo reúne a los dos bajo un techo, y en las salas de al lado brilla la plata de Rogozen.',
      keyFacts: [
        'El tesoro de Rogozen tiene 165 vasijas de plata',
        'Bótev cae en la montaña que hay sobre la ciudad',
        'En el museo está también la corona de oro del túmulo de Mogilanska',
        'La sierra de Vratsa se alza justo encima de las calles',
      ],
    },
    {
      title: 'Veliko Tarnovo — la capital espiritual',
      subtitle: 'La ciudad a la que no llega',
      description:
        'A finales de diciembre de 1872 Levski sale de Lovech hacia Tarnovo, pero el viaje acaba en Kakrina. La antigua capital solo lo ve después, encadenado y con escolta. Aquí vive también uno de sus hombres más fieles, Hristo Ivanov el Grande, que más tarde escribe sus recuerdos.',
      keyFacts: [
        'No lo reconocen hasta Tarnovo',
        'De allí lo llevan a juicio a Sofía',
        'La ciudad es la capital del Segundo Imperio búlgaro',
        'En 1879 se aprueba aquí la Constitución de Tarnovo',
      ],
    },
    {
      title: 'Plovdiv — el centro del sur',
      subtitle: 'El hombre entre la multitud',
      description:
        'Plovdiv es grande y ruidosa, está llena de comerciantes y nadie se vuelve a mirar a un viajero más. Levski cuenta precisamente con eso: el mercado lo esconde mejor que el bosque. Desde aquí los comités llegan a los pueblos de Tracia. El museo guarda también la siguiente gran fecha de la ciudad: la Unificación de 1885.',
      keyFacts: [
        'La Unificación se proclama el 6 de septiembre de 1885',
        'Levski recorre Tracia muchas veces entre 1868 y 1872',
        'El edificio se construyó para la Asamblea Regional de Rumelia Oriental',
        'Plovdiv es de las ciudades vivas más antiguas de Europa',
      ],
    },
    {
      title: 'Koprivshtitsa — el espíritu de la rebelión',
      subtitle: 'Amigos, discusiones y pólvora',
      description:
        'De Koprivshtitsa es Lyuben Karavelov, con quien Levski comparte sus mayores esperanzas y sus discusiones más duras. El Apóstol viene aquí y reúne a los primeros conjurados. Más tarde sigue la obra Todor Kableshkov, en cuya casa entras ahora. La semilla espera hasta el 20 de abril de 1876.',
      keyFacts: [
        'Karavelov encabeza el comité revolucionario de Bucarest',
        'También Georgi Benkovski nació en Koprivshtitsa',
        'La ciudad conserva cientos de edificios del Renacimiento nacional',
        'Aquí suena el primer disparo del Levantamiento de Abril',
      ],
      interactiveIdeas: ['La disputa entre Levski y Karavelov: ¿de qué lado estás tú?'],
    },
    {
      title: 'La posada de Kakrina — la captura',
      subtitle: '27 de diciembre de 1872',
      description:
        'La noche del 26 de diciembre Levski para en la posada de Hristo Tsonev. Por la mañana el patio está rodeado. Se lanza por encima de la cerca, se engancha y cae herido, y los gendarmes aún no saben a quién han capturado. La casita es hoy un museo donde la gente baja la voz sin querer.',
      keyFacts: [
        'Al posadero Hristo Tsonev lo llaman el Latino',
        'Con Levski viaja también Nikola Tsvyatkov',
        'La posada está a unos veinte minutos en coche de Lovech',
        'Al Apóstol lo ahorcan en Sofía en febrero de 1873',
      ],
      interactiveIdeas: ['Relato en vivo: la última noche en la posada'],
    },
  ],
};
