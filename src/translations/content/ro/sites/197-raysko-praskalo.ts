import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Un rai cu cel mai zgomotos duș din munte',
    fullDescription:
      'Sub pereții sudici ai vârfului Botev, apa ajunge la capătul stâncii și pur și simplu merge mai departe. Cade peste o sută douăzeci de metri, se risipește în arc și îi stropește pe toți cei care s-au lăudat că n-au transpirat. Raisko Prăskalo, „stropitoarea raiului”, e cea mai înaltă cascadă permanentă din Bulgaria. Lângă ea sunt cabana Rai, adică „Raiul”, și rezervația Djendema, adică „Iadul”. Alege-ți masa.',
  },
};
