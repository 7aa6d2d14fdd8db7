import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "Cel mai mare planetariu din Bulgaria e sub o cupolă, la Smolian, iar în el răsare un cer cu mii de stele. Lectorul dă timpul înapoi, îți arată constelațiile pe care le vei vedea afară la noapte și învârte Pământul până când toți se țin de scaune. E deschis din anii '70, dar copiii ies și acum tăcuți. Munții din jur sunt întunecați, iar cerul adevărat e o a doua reprezentație pe măsură.",
    workingHours: 'Spectacole: lun–sâm 15:00, dum 11:00 și 15:00',
    admission: '6 leve (3 €)',
    tips: 'Verifică ora programului și vino cu zece minute mai devreme: după ce începe, nu se mai intră. Seara, ieși din oraș și caută constelațiile pe care le-ai văzut.',
  },
  content: {
    heroSubtitle: 'Noapte după orar, la trei după-amiaza',
    fullDescription:
      'La Smolian, noaptea începe la ora anunțată. Ușa se închide, luminile se sting și sub cupolă răsar mii de stele. Lectorul arată unde e Steaua Polară, învârte cerul dintr-un buton și într-un minut trece o noapte întreagă. Afară e încă zi, iar tu ieși cu ochii mijiți și cu întrebări care dimineață nu-ți trecuseră prin cap.',
  },
};
