import type { LifeTexts } from '../../language';

export const texts: LifeTexts = {
  biographyBg:
    'Rayna Popgeorgieva Futekova es maestra en Panagyurishte y tiene apenas veinte años. Su padre es sacerdote, y ella es de esas chicas que levantan la mano las primeras.\n\nEn la primavera de 1876 va a verla Georgi Benkovski y le pregunta si sabría coser una bandera. Sabe. Toma seda y borda un león de oro que pisa una media luna, y las palabras “Libertad o muerte”. Trabaja a escondidas, noches enteras, con las cortinas echadas. El 22 de abril bendicen la bandera, y Rayna, a caballo y con un sable al cinto, la pasea por la ciudad. La gente canta y la llama la Princesa.\n\nLa libertad dura diez días.\n\nDespués Panagyurishte arde. A su padre lo matan, y a ella la encierran y la torturan en Plovdiv. Periódicos de toda Europa cuentan su suerte, y la dejan libre.\n\nSe va a Moscú, estudia para comadrona y hasta el final de su vida ayuda a los bebés a venir al mundo. Más tarde le piden que cosa de nuevo la bandera. Ella se sienta y la cose, con el mismo león y las mismas palabras.',
};
