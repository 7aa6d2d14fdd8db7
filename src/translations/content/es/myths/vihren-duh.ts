import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Perún vivía en el Vihren y cada noche contaba sus picos. Una vez faltaba uno. Una samodiva lo había tapado con su camisa, porque era el más pequeño y siempre tenía frío. El señor del trueno levantó un rayo. “Pega”, dijo ella. “Solo que acaba de dormirse”. Perún estuvo mucho rato con el brazo en alto. Luego sopló el rayo como una vela. Por eso, cuentan, sobre el Pirin a veces relampaguea sin trueno. Alguien, allá arriba, va con cuidado.',
  historyBg:
    'El Vihren mide 2.914 metros, es el más alto del Pirin y el segundo de Bulgaria después del Musala. El pico es de mármol, y el nombre de la montaña se relaciona con el dios del trueno Perún.',
  funFactBg:
    'Al pie crece el pino de Baykushev. Tiene unos mil trescientos años: la misma edad que el Estado búlgaro.',
  folkTaleBg:
    'Un cabrerillo subió a buscar una cabra y encontró en la cima a una samodiva que temblaba. “Perún está enfadado conmigo”, dijo. El niño le echó encima su zamarra del revés, con el pelo hacia fuera. Entonces tronó por todas partes menos alrededor de ellos. Perún, se ríen los cabreros, buscó toda la noche a la samodiva y solo veía dos cabras, una muy mansa. Por la mañana la zamarra estaba doblada en el umbral. La habían remendado con un hilo que brillaba en la oscuridad.',
  beliefsBg:
    'En la cima uno mismo se quita el gorro antes de que el viento se lo pida. No se sube reñido: Perún busca quién tiene la culpa. A veces, dicen los pastores, encuentra a los dos.',
};
