import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Turnul cu trei niveluri din Cerven stă aproape neatins din secolul al XIV-lea și după el s-au luat cei care au refăcut alte turnuri bulgărești. Cetatea ocupă o stâncă înconjurată de râul Cerni Lom și a fost un oraș bogat, cu mitropolit, fierării și străzi de piatră. După 1388, viața coboară treptat în satul de azi. Urcușul pe scări e lung, dar la fiecare popas e altă priveliște.',
    workingHours: '09:00–18:00 (aprilie–octombrie)',
    admission: '4 leve (2 €)',
    tips: 'Ia apă și pălărie: sus nu e umbră. Cu Ivanovo și Basarbovo iese o zi minunată pe valea râului Rusenski Lom.',
  },
  content: {
    heroSubtitle: 'Un oraș de piatră deasupra meandrelor Lomului',
    fullDescription:
      'Treptele spre Cerven sunt multe și fiecare are o părere despre condiția ta fizică. Sus însă te așteaptă un oraș întreg fără acoperișuri: străzi late cât un măgar încărcat, temelii de biserici, un palat și un turn, singurul care a refuzat să cadă. Sub stâncă, Cerni Lom face cot după cot. Înțelegi de ce boierii și episcopii au ales să trăiască la înălțime și de ce le era apa atât de scumpă.',
  },
};
