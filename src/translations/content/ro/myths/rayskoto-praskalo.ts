import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'O samodivă a îndrăgit un cioban. El îmbătrânea, ea nu. A urcat până în vârf și a cerut cerului puțină apă care întoarce anii. Cerul i-a turnat în palme. Cât cobora, apa i s-a scurs printre degete și a căzut de pe stâncă. S-a întors după alta. Și iar. Ciobanul nu mai e de mult. Dar samodivele, se povestește, nu știu să numere anii și ea tot cară.',
  historyBg:
    'Cascada de sub vârful Botev are o sută douăzeci și patru de metri și jumătate, mai mult decât orice altă cascadă permanentă din Bulgaria. Sub ea e cabana Rai, iar în jur începe rezervația Djendema.',
  funFactBg:
    '„Djendem” înseamnă iad. Așa că în Balcan raiul și iadul sunt vecini, iar între ei e o potecă marcată.',
  folkTaleBg:
    'O mamă s-a îmbolnăvit și cei trei copii ai ei au pornit după apă vie. Primul a umplut ulciorul unde cascada e cea mai năvalnică. Al doilea, unde e cea mai limpede. Al treilea s-a așezat și a așteptat. „Ce aștepți?” „Să nu se mai grăbească.” La amiază, apa a atârnat o clipă nemișcată în aer. Băiatul a luat trei picături. Mama a sorbit, s-a ridicat în pat și, râd cei din Kalofer, a întrebat întâi de ce e copilul ăsta ud leoarcă.',
  beliefsBg:
    'Primul pumn de apă se dă înapoi stâncii, al doilea e pentru ochi, al treilea, pentru drum. Dacă vezi curcubeul din stropi, nu-ți dori nimic cu voce tare: samodivelor le place să îndeplinească întocmai.',
};
