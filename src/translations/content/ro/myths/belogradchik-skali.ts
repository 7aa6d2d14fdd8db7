import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'În mănăstire a plâns un copil. Călugărița Valentina stătea în fața surorilor cu un prunc în brațe, iar jos aștepta Antonie, pe un cal alb. Stareța a ridicat crucea și i-a blestemat. A căzut un trăsnet. S-a făcut de piatră mama, s-a făcut de piatră călărețul, s-au făcut de piatră și surorile, așa cum își întorseseră fețele. Doar plânsul nu s-a făcut de piatră. În serile tăcute încă trece printre stânci și atunci călugărița parcă se apleacă.',
  historyBg:
    'Stâncile s-au așezat acum mai bine de două sute de milioane de ani. Romanii, bulgarii și otomanii doar umplu cu zid golurile dintre ele și așa se naște una dintre cele mai neobișnuite cetăți din părțile acestea.',
  funFactBg:
    'Belogradcik înseamnă „micul oraș alb”. Dacă ai venit să vezi stânci albe, te așteaptă însă o surpriză: aici totul e roșu.',
  folkTaleBg:
    'În zilele necurate trecea un ursar cu ursul în lanț. I-a ieșit în cale un karakondjul și i-a sărit în spate. „Dă-te jos”, a zis ursul. Ursarul nu știa că poate vorbi. Nici karakondjulul. Au luat-o la fugă în două părți și au alergat până la primii cocoși. Se povestește că ursul s-a așezat pe stânci să vadă care se întoarce primul. Încă stă. Dacă îl privești la apus, se vede că îi vine să râdă.',
  beliefsBg:
    'Călugărița de piatră nu se arată cu degetul, se salută: și ea e mamă. Copilul bolnav se duce sub stânci înainte de răsărit. Ce i-a fost greu rămâne pe piatră, iar ea și așa e grea.',
};
