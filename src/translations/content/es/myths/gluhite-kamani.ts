import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Si gritas entre estas peñas, la voz no vuelve. Cuentan que en los nichos viven almas sin nombre que se quedan con alguna palabra ajena, para tener qué decirse por las noches. Un leñador llamó desde la loma a su mujer para comer. Por la noche ella no se volvió al oír su nombre. Él regresó y estuvo hasta la mañana ante las peñas con el gorro en la mano. Al alba, del nicho más alto, alguien susurró: “Elena”. Y se lo devolvió.',
  historyBg:
    'Gluhite Kamani, las Piedras Sordas, es uno de los grandes santuarios de roca del Ródope oriental. En los cortados los tracios tallaron cientos de nichos, y alrededor hay tumbas y aljibes excavados en la piedra.',
  funFactBg:
    'Las peñas se llaman sordas porque entre ellas casi no hay eco. Prueba en un susurro: escuchan mejor de lo que contestan.',
  folkTaleBg:
    'Orfeo quiso oír su canción desde fuera y se puso a tocar ante las peñas. No volvió nada. Tocó más bajo. Entonces de los nichos, como crías de golondrina, asomaron cientos de pequeñas sombras. No devolvían la canción porque era la primera que tenían. Al marcharse, Orfeo tendió una cuerda entre las dos peñas más altas y se la dejó. El viento la encuentra dos o tres veces al año. Quien lo ha oído dice que entonces las ovejas dejan de pastar y los pastores se quitan el gorro.',
  beliefsBg:
    'En un nicho vacío se deja un grano o una florecita, pero nunca un papelito con un nombre. A un niño no se lo llama a voces entre las peñas. Se le silba, porque el silbido es de todos y no hay nada que quitarle.',
};
