import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Perushtitsa lucha hasta el final en la primavera de 1876, y el museo guarda los nombres de quienes prefirieron la muerte al cautiverio. El más conocido es Kocho Chestimenski, cantado por Vázov en “La epopeya de los olvidados”. El relato va de la escuela donde enseñaba Petar Bonev a la iglesia del Arcángel Miguel, cuyos muros todavía llevan las marcas de los proyectiles.',
    admission: '2 leva / 1 lev estudiantes',
  },
  content: {
    heroSubtitle: 'La ciudad de un zapatero que no se doblega',
    fullDescription:
      'En 1876 Perushtitsa tiene escuela, iglesia nueva y gente decidida a vivir libre al menos unos días. Cuando ya no hay salvación, los defensores se encierran en la iglesia del Arcángel Miguel. El museo habla de ellos sin grandes palabras: con una prenda, un fusil, un cuaderno, una carta. Ve después hasta la propia iglesia, unas calles más arriba. Sus muros se han dejado tal como quedaron.',
  },
};
