import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'En invierno y primavera crecen columnas de hielo a la entrada de Ledenika, que se merece su nombre, “la helada”. Más adentro hace menos frío, unos 8 grados, y se suceden una decena de salas en cuyas piedras la gente ve desde hace mucho un cocodrilo, a Papá Noel y la cabeza de un gigante. El estrecho Paso de los Pecadores solo deja pasar a quien tiene la conciencia limpia, y en el laguito se moja la mano para pedir un deseo.',
    workingHours: '09:00–18:00 (verano), 09:00–17:00 (invierno)',
    admission: '6 leva (3 €) / 3 leva (1,50 €) niños',
    tips: 'La cueva está a unos 16 km de Vratsa, por una carretera con muchas curvas. El hielo es más seguro entre febrero y mayo.',
  },
  content: {
    heroSubtitle: 'El invierno se dejó aquí la maleta',
    fullDescription:
      'La entrada de Ledenika va al revés: en primavera, cuando fuera florecen los eléboros, dentro el hielo está en su mejor momento. Luego la cueva se vuelve más suave y más rara. Las luces pintan las paredes, las gotas cuentan los segundos y las piedras se hacen pasar por animales. Cuál ves exactamente depende del hambre que tengas.',
  },
};
