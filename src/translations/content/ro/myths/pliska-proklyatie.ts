import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Împăratul Nichifor a pecetluit vistieria lui Krum și i-a dat foc palatului. „Ai învins”, i-a trimis vorbă hanul. „Ia ce vrei și du-te.” Nichifor a izbucnit în râs. Atunci a venit prin cenușă o femeie pe care nu era niciun fir de praf. „Dacă nu vrei să te duci”, a zis, „n-ai să mai pleci.” După trei nopți, trecătoarea era închisă din ambele părți. Curând, Krum a ridicat un pahar. Cupa încă râdea.',
  historyBg:
    'Pliska e prima capitală a Bulgariei dunărene. În 811 Nichifor I îi dă foc, dar la întoarcere moare cu toată oastea. Din porunca lui Krum, craniul împăratului e ferecat în argint și făcut cupă.',
  funFactBg:
    'Cronicarul scrie că hanul Krum îi poftea la masă pe cnejii slavi și bea cu ei din cupa neobișnuită. Nu spune dacă a refuzat cineva.',
  folkTaleBg:
    'În trecerea de sub palat trăia o zmeoaică. Nimeni n-o alunga, fiindcă iarna încălzea podeaua. Când a luat foc orașul, o fată s-a ascuns la ea. „Cât să aștept?” „Până se răcește”, a zis zmeoaica și a învelit-o cu coada. Fata a adormit. Se povestește că a ieșit într-un câmp cu oi, l-a salutat pe cioban în numele hanului și a întrebat încotro e palatul. Ciobanul s-a uitat în jur. Nu mai era nici cenușă.',
  beliefsBg:
    'Cărămida din Pliska nu se ia amintire: cine o duce acasă visează un incendiu și se trezește cu miros de fum în păr. Dacă o pune la loc, găsește curând ceva ce a pierdut demult.',
};
