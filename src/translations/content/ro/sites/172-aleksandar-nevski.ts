import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Cupolele de aur ale Catedralei Sfântul Aleksandr Nevski sunt o mulțumire pentru cei căzuți pentru libertatea Bulgariei și semnul după care toată lumea recunoaște Sofia. Construcția, după planul lui Aleksandr Pomeranțev, se încheie în 1912, iar înăuntru e loc pentru vreo cinci mii de oameni. Altarele sunt trei, din marmură și onix, iar clopotul cel mai mare are aproape douăsprezece tone. În criptă e una dintre cele mai bogate colecții de icoane din lumea ortodoxă.',
    workingHours: '07:00–19:00, cripta: 10:00–17:30 (mar–dum)',
    admission: 'Gratuit (cripta: 6 leve)',
    tips: 'Intră sâmbăta la vecernie, când cântă corul. Cripta are intrare separată, la stânga celei principale, și merită o vizită doar pentru ea.',
  },
  content: {
    heroSubtitle: 'Cupole de aur deasupra pavajului galben',
    fullDescription:
      'Catedrala Sfântul Aleksandr Nevski e făcută să se vadă de departe, dar ce are mai frumos începe când ți se obișnuiesc ochii cu semiîntunericul. Marmură din mai multe țări, lumânări aprinse și o cupolă uriașă din care te privește Dumnezeu Savaot. Biserica e o mulțumire pentru cei căzuți în Războiul Ruso-Turc și e construită de un popor care tocmai învățase din nou să fie țară.',
  },
};
