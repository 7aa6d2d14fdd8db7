import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Apartado junto al desfiladero del Struma, el monasterio de Zemen esconde algunas de las pinturas murales más humanas de los Balcanes. La pequeña iglesia cúbica es de los siglos XI–XII, y las imágenes, del XIV, de un maestro al que claramente no le gustaban las reglas ajenas. En una pared un herrero forja los clavos de la crucifixión como si estuviera en la herrería del barrio, una escena que casi no se ve en ningún otro sitio. Junto a la puerta están los donantes, Deyan y Doya, con sus hijos, con ropa rica y cara de cierto apuro.',
    workingHours: 'Abril–octubre: 09:00–18:00. Noviembre–marzo: 09:00–17:00.',
    admission: '3 leva (1,50 €)',
    tips: 'Busca al herrero de los clavos. La iglesia es pequeña y se entra de pocos en pocos: espera en el banco del patio. Aquí empieza también el desfiladero de Zemen, que se ve mejor que nunca desde el tren.',
  },
  content: {
    heroSubtitle: 'El herrero que trabaja en la pared',
    fullDescription:
      'La iglesia de Zemen es casi un cubo: una docena de pasos por aquí, una docena por allá y una cúpula encima. Por fuera uno espera dos velas y un banco. Pero dentro esperan decenas de rostros de ojos grandes y contornos oscuros, pintados hace más de seiscientos años. No sonríen, pero tampoco fingen. Así mira la gente a la que conoces del pueblo.',
  },
};
