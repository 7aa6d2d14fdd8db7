import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Cea mai mare biserică din Burgas e închinată sfinților frați Chiril și Metodie și e ridicată la hotarul dintre secolele al XIX-lea și al XX-lea. Planul e al arhitectului italian Ricardo Toscani, care dă tânărului oraș-port o biserică cu o cupolă înaltă, ce se vede și dinspre mare. Intră într-o zi cu soare: sticla colorată lasă pe podea pete care se mută încet spre altar.',
    admission: 'Gratuit',
  },
  content: {
    heroSubtitle: 'Cupola pe care o știu marinarii',
    fullDescription:
      'În centrul orașului Burgas, străzile sunt drepte, iar aerul miroase a mare și a cafea. Apoi treci de ușa grea și orașul rămâne afară. Sus de tot, lumina intră prin cupolă, iar coloanele îți duc ochii spre altar. Biserica poartă numele a doi frați care au făcut din sunete litere.',
  },
};
