import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El konak (sede del poder otomano) de Vidin se construye para los gobernadores otomanos, pero sus miradores y sus aleros curvos recuerdan más al Renacimiento nacional búlgaro. En sus salas está la parte más antigua de la historia de la ciudad: las romanas Bononia y Ratiaria, estatuas de mármol, joyas y monedas de Iván Sratsimir. Ratiaria fue capital de toda una provincia, y aquí están algunas de las pocas riquezas suyas que se salvaron de los buscadores de tesoros.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'La casa donde Roma lleva fez',
    fullDescription:
      'El museo de Vidin vive en un viejo konak (sede del poder otomano), como si Roma, el sultán y un maestro de obras búlgaro hubieran compartido techo. Nada más entrar te recibe el Danubio, con anclas, ánforas y ciudades que el río alimentó y después se comió. Luego vienen los dioses de mármol de Ratiaria y las monedas de plata del último zar que gobernó aquí.',
  },
};
