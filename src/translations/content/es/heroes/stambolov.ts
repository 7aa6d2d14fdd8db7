import type { LifeTexts } from '../../language';

export const texts: LifeTexts = {
  biographyBg:
    'Stefan Stambolov nace en 1854 en Tarnovo. Su padre tiene una posada, y el hijo se empapa allí de las historias de todos los viajeros.\n\nEstudia en Odesa, de donde lo expulsan por ideas peligrosas. A los veinte años ya ocupa el lugar de Levski y recorre los comités, y por las noches escribe versos que los muchachos cantan por las montañas. Tras la Liberación es uno de los presidentes más jóvenes del Parlamento. Cuando en 1886 unos conspiradores obligan al príncipe Alejandro a dejar el país, Stambolov levanta al ejército y lo trae de vuelta. Desde 1887 es primer ministro. Con él echan a andar nuevos trenes, en Plovdiv abre sus puertas la primera exposición búlgara y en Sofía la primera escuela superior, la futura universidad.\n\nGobierna con mano de hierro y se gana tantos enemigos como amigos.\n\nEn el verano de 1895 lo atacan con cuchillos en una calle de Sofía. Muere tres días después.\n\nLa gente aún discute sobre él. Pero cuando cruces el puente sobre el Yantra que lleva su nombre, verás el río, las casas y la ciudad que tanto quiso.',
};
