import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Dos dioses guardan la ciudad que hoy se llama Montana: Diana y Apolo, cuyo santuario estaba en el manantial, bajo la fortaleza. El museo reúne las piedras que salieron de él, con súplicas, agradecimientos y nombres de soldados llegados de la otra punta del imperio. Una inscripción habla incluso de cazar osos y bisontes para los espectáculos de Roma. Después de los romanos vienen la vieja Kutlovitsa y la ciudad con todos sus nombres más recientes.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'Cartas a Diana, grabadas en piedra',
    fullDescription:
      'Aquí la gente no susurraba sus súplicas, las grababa. Soldados, esclavos y gobernadores pedían a Diana y Apolo salud, victoria, buena caza. Las piedras han sobrevivido; quienes pedían, no. Pasea entre ellas como entre buzones. Una de las cartas cuenta cómo se cazaban osos vivos en el bosque.',
  },
};
