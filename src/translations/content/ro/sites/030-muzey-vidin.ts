import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Konakul din Vidin, sediul puterii otomane, e construit pentru guvernatori turci, dar foișoarele și streșinile lui arcuite amintesc mai degrabă de Renașterea națională bulgară. În săli e adunată partea cea mai veche din istoria orașului: Bononia și Ratiaria romane, statui de marmură, podoabe și monede ale lui Ivan Srațimir. Ratiaria a fost capitala unei provincii întregi, iar aici sunt câteva din puținele ei comori scăpate de căutătorii de comori.',
    admission: '4 leve (2 €)',
  },
  content: {
    heroSubtitle: 'Casa în care Roma poartă fes',
    fullDescription:
      'Muzeul din Vidin locuiește într-un konak vechi, de parcă Roma, sultanul și un meșter bulgar ar fi împărțit același acoperiș. Cum intri, întâi te întâmpină Dunărea: cu ancore, amfore și orașe pe care fluviul le-a hrănit și apoi le-a mâncat. Urmează zei de marmură din Ratiaria și monede de argint ale ultimului țar care a domnit aici.',
  },
};
