import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'kliment-pohvalno': {
    excerptBg:
      'Hay un mar que, una vez al año, se retiraba de la orilla para que la gente pudiera caminar por su fondo.',
    contextBg:
      'San Clemente escribió sermones de alabanza para leerlos en voz alta en la iglesia, ante gente que no sabía leer. Este es sobre su tocayo de Roma. Aquí se cuenta en breve y con palabras de hoy.',
    fullTextBg:
      'Hay un mar que, una vez al año, se retiraba de la orilla para que la gente pudiera caminar por su fondo.\n\nEn medio de ese mar descansaba san Clemente, el obispo de Roma. Era discípulo de los apóstoles y enseñaba a la gente a no adorar ídolos. Por eso lo desterraron lejos, a las canteras de Quersoneso, a orillas del mar Negro.\n\nAllí los trabajadores no tenían agua y la traían de lejos. Clemente rezó, vio a un cordero que escarbaba con la pata y cavó en el mismo sitio. Brotó un manantial. Creyó tanta gente que el gobernador se enfureció, ató al santo a un ancla y lo arrojó a lo más hondo.\n\nPero el mar no quiso esconderlo. Cada año se abría durante siete días, y la gente iba hasta su tumba como por una calle seca.\n\nPasaron los siglos. Los hermanos Cirilo y Metodio buscaron las reliquias del santo, las encontraron y las llevaron hasta Roma. Con ellos iba un joven discípulo que llevaba el mismo nombre.\n\nÉl recordó el camino, el mar y el ancla. Y cuando llegó a maestro, lo escribió todo con las letras nuevas, para que lo oyeran también los búlgaros.',
  },
};
