import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Al pie del Kozhuh, un volcán apagado, brota agua a unos 75 grados, y su vapor se ve ya desde la carretera. Aquí pasa Vanga sus últimos años, y por deseo suyo se construye la iglesia de Santa Petka de Bulgaria. Svetlin Rusev la pinta con unos rostros de los que todavía se discute. Su modesta casa y el jardín reciben visitas todo el año.',
    workingHours: 'Todo el año (iglesia 08:00–19:00)',
    admission: 'Gratis',
    tips: 'Las fuentes calientes son para mirarlas; para bañarse hay piscinas cerca. La ciudad antigua de Heraclea Síntica está al otro lado de la colina.',
  },
  content: {
    heroSubtitle: 'Tierra caliente bajo un volcán dormido',
    fullDescription:
      'En invierno, Rupite parece encantado: vapor sobre la hierba, orillas verdes entre la escarcha y una colina que un día escupió lava. Viene gente con preguntas distintas. Unos buscan la historia de Vanga, otros observan los pájaros y otros solo se sientan junto al agua. Hay sitio para todos, si hablan bajito.',
  },
};
