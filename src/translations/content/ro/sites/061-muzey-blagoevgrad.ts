import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Valea Strumei e un drum vechi între mare și interior, iar muzeul din Blagoevgrad adună tot ce s-a lăsat pe el. Aici sunt descoperiri trace și romane, icoane, costume din satele Pirinului și arme de cetași. Copiilor le place secția de natură: păsări și fiare din Rila și Pirin, văzute mai de aproape decât îți dă voie muntele.',
    admission: '4 leve (2 €)',
  },
  content: {
    heroSubtitle: 'Valea Strumei povestește de aproape',
    fullDescription:
      'Un muzeu în care întâi te privește un urs, apoi un soldat roman. La Blagoevgrad, natura și istoria stau sub același acoperiș, așa că poți trece de la vultur la icoană într-o jumătate de minut. Între ele e Struma: drumul turmelor, al armatelor, al negustorilor și al tuturor celor care au lăsat ceva pe rafturile de aici.',
  },
};
