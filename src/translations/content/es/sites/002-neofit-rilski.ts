import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Neófito de Rila, el maestro que escribió la primera gramática del búlgaro hablado, crece entre estos gruesos muros de piedra. La casa parece una pequeña fortaleza, como se construía en Bansko en el siglo XVIII: con escondite, tapia y ventanas estrechas. Dentro se habla de la escuela de Gabrovo donde unos alumnos enseñaban a otros, de la traducción del Nuevo Testamento y del diccionario en el que trabajó durante décadas.',
    admission: '3 leva (1,50 €)',
    tips: 'Pregunta en el museo cómo podía un niño enseñar a otro: así funcionaba justamente la escuela de enseñanza mutua.',
  },
  content: {
    heroSubtitle: 'Aquí crece el maestro de los maestros',
    fullDescription:
      'En esta casa de Bansko nace el monje que enseña a los niños a leer en su propia lengua. Neófito de Rila escribe una gramática, traduce el Nuevo Testamento y organiza una escuela en la que los alumnos mayores ayudan a los pequeños. El museo reúne en unas pocas salas una vida que transcurrió entre la celda del monasterio y el aula.',
  },
};
