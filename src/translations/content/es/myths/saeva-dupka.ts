import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Dos hermanos se escondieron de sus perseguidores en la cueva y soplaron la vela. Fuera prendieron paja, y el humo fue tras ellos. Avanzaban a tientas. En algún punto, delante, golpeaba un bastón: una vez para seguir recto, dos para torcer. Salieron vivos al día siguiente, cuando los perseguidores se habían ido. “Menos mal que se te ocurrió lo del bastón”, dijo el menor. “¿Qué bastón?”, preguntó el mayor. “Si eras tú quien golpeaba delante de mí”.',
  historyBg:
    'La cueva, junto a Brestnitsa, mide solo unos doscientos metros, pero sus cinco salas tienen más estalactitas que otras mucho más largas. Las monedas encontradas dan a entender que aquí se escondía gente ya en época romana.',
  funFactBg:
    'El sonido de las salas es tan bueno que bajo tierra se han dado hasta conciertos. El público lleva abrigo, y siempre hay alguna gota que aplaude a destiempo.',
  folkTaleBg:
    'En una de las salas la piedra de arriba y la de abajo casi se tocan. Allí, cuentan, hay un anciano de negro que pregunta a cada gota: “¿Tienes prisa?”. A la gota le da vergüenza y cae a un lado. Hitar Petar decidió ganarle en astucia. Llenó el gorro de gotas y las echó todas a la vez: “Hala, ¡ya te la he terminado!”. “Muy bien”, dijo el anciano. “Ahora siéntate un poco, hasta que fragüe”. Petar se sentó un rato. Luego se fue, y de eso nunca presumió.',
  beliefsBg:
    'En la cueva no se corre ni se rompe piedra: todo lo que te lleves te faltará después en tiempo. Una gota en la frente es salud, en la nuca es suerte, y en el ojo es porque estabas embobado.',
};
