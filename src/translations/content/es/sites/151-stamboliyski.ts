import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Entre jardines, junto a Slavovitsa, está la villa donde Aleksandar Stamboliyski escribe, discute y descansa de la capital. El hijo de campesinos llega a primer ministro y saca adelante unas leyes sobre la tierra y el trabajo de las que aún se habla. En junio de 1923, tras el golpe de Estado, lo capturan en su comarca natal y lo matan. La casa guarda su despacho, su biblioteca y sus cosas, y desde el porche se ve el campo en el que pensaba.',
    workingHours: '08:00–16:30 (lun–vie)',
    admission: '2 leva / 1 lev reducida',
  },
  content: {
    heroSubtitle: 'Un primer ministro con azada',
    fullDescription:
      'Entre frutales, junto a Slavovitsa, hay una villa donde se decidía la mitad de la política del país. Aleksandar Stamboliyski venía aquí a escribir, a cavar y a reñir con las abejas. En junio de 1923 su último camino pasa otra vez por estos lugares. Desde el porche se ve el campo. Ese fue su discurso más largo.',
  },
};
