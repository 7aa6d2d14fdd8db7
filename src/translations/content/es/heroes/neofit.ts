import type { LifeTexts } from '../../language';

export const texts: LifeTexts = {
  biographyBg:
    'Nikola Benin nace en Bansko en 1793. En el monasterio de Rila se hace monje, toma el nombre de Neófito y va a aprender a pintar iconos. Pero resulta que lo que más le gusta es la gramática.\n\nEn 1835 abre en Gabrovo la primera escuela búlgara moderna, y Neófito es su maestro. Hasta entonces los niños repetían oraciones durante años. Con él se aprende de otra manera: quien ya sabe enseña a quien aún no sabe. Escriben primero con el dedo en la arena, luego en pizarras y por fin en papel. No hay libros de texto, así que Neófito los escribe él mismo: una gramática, tablas, una antología. Hace también el primer globo terráqueo escolar búlgaro. Enseña después en Koprivshtitsa, y allí por donde pasa brotan escuelas nuevas.\n\nSus alumnos se convierten en los maestros de toda Bulgaria.\n\nLe ofrecen ser obispo y dice que no. Prefiere su celda del monasterio de Rila, llena de diccionarios, y el silencio de la montaña.\n\nAllí muere en 1881, abad y anciano con tinta en los dedos. Llega a ver una Bulgaria libre en la que todos los niños pueden ir a la escuela.',
};
