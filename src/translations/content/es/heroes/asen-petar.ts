import type { LifeTexts } from '../../language';

export const texts: LifeTexts = {
  biographyBg:
    'Los hermanos Teodoro y Asen son boyardos de Tarnovo. Cuando decide resucitar el reino búlgaro, el mayor toma el nombre del santo zar Pedro.\n\nEn el año 1185 los dos acuden al emperador bizantino y le piden un poco de tierra. Se la niegan, y a Asen le dan una bofetada. Los hermanos vuelven a casa y reúnen al pueblo en la nueva iglesia de San Demetrio. Corre la voz de que el propio santo ha dejado la Salónica conquistada para ayudar a los búlgaros. Pedro se pone corona de zar y zapatos rojos, y la rebelión se extiende por toda la montaña. El ejército bizantino vuelve una y otra vez. En 1190, en un paso estrecho cerca de Tryavna, el emperador Isaac II pierde su convoy, su cruz de oro y casi la vida.\n\nAsí, después de más de siglo y medio, Bulgaria vuelve a tener su propio zar.\n\nPedro es el paciente; Asen, el rápido. Uno gobierna, el otro galopa por delante, y el reino es uno solo.\n\nLos dos caen a manos de sus propios boyardos. Pero Tarnovo ya es capital, y su hermano menor espera su hora. Se llama Kaloyan.',
};
