import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'În diminețile liniștite, pescarii văd străzi sub bărci. Se povestește că unuia i s-a agățat ancora. A tras, iar de jos s-a tras înapoi. S-a scufundat și a văzut o poartă cu inel de fier, lucios, de parcă l-ar atinge cineva zilnic. A bătut. Nu din curaj, din bună creștere. Nu s-a întâmplat nimic. Dar chiar în seara aceea, la trei străzi de țărm, soția lui a auzit sub podea un glas: „Cine e?”',
  historyBg:
    'Marea a luat cartiere întregi din orașul antic. Sub apă, scafandrii au găsit ziduri de cetate, porți și turnuri. Vechiul Nesebăr e din 1983 în lista UNESCO.',
  funFactBg:
    'Tradiția numără în micul oraș patruzeci de biserici. Savanții au găsit mai puține, dar nimeni nu le-a numărat pe cele de sub apă.',
  folkTaleBg:
    'O lamie sură s-a culcat în fața portului și nu lăsa corăbiile să treacă. Îi aruncau pâine, îi aruncau butoaie cu vin, iar ea tot mai cerea. Atunci paraclisierul i-a dat drumul în apă clopotului de la biserica scufundată. Lamia l-a înghițit și de atunci suna la fiecare mișcare. Nu mai putea nici să pândească, nici să se ascundă. De rușine s-a dus la adânc. Când marea se leagănă fără vânt, jură pescarii, clopotul încă bate, iar femeile de pe țărm își fac cruce fără să întrebe pentru cine.',
  beliefsBg:
    'O monedă găsită în apa mică se aruncă înapoi. Dacă valul o aduce de trei ori, e a ta. Mirii dau ocol orașului pe lângă apă, ca să știe și cei de jos că sus e nuntă.',
};
