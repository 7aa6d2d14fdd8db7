import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Un pescar a înnoptat în golf și și-a legat barca de un buștean mare și negru. S-a trezit în mijlocul mării, încă legat. Bușteanul plutea încet pe lângă stâncile roșii. Apoi a deschis un ochi cât o tavă și s-a uitat întâi la funie, apoi la pescar. N-a zis nimic. Doar aștepta. Pescarul a dezlegat nodul și a zis: „Iartă-mă, bunico.” Se povestește că până la sfârșitul vieții nu i s-a mai rupt nicio plasă.',
  historyBg:
    'Golful e la gura unui canion roșu și face parte din rezervația Caliacra. Stâncile lui păstrează peșteri locuite în Antichitate, iar lângă mlaștină se odihnesc păsări călătoare.',
  funFactBg:
    'Stâncile sunt roșii de la fierul din ele. La apus se face roșie și apa golfului, deși ziua e verde ca sticla.',
  folkTaleBg:
    'Doi șerpi de mare veneau aici să-și schimbe pielea. Un soldat a găsit una dintre piei și și-a cusut din ea cizme care nu lasă apa să treacă. Le-a încălțat și ele au pornit singure spre mare. S-a prins de stâncă și a strâns până s-a înroșit piatra. Dimineața, cizmele au fost găsite pe nisip, una lângă alta, uscate și lustruite. Soldatul, zic localnicii, era prin apropiere, desculț și foarte politicos cu tot ce se târăște.',
  beliefsBg:
    'În Bolata se intră cu fața spre soare, ca să te țină minte marea. O barcă străină legată cu trei noduri nu se atinge: unul e al stăpânului, al doilea e pentru noroc, iar pe al treilea nu l-a făcut nimeni.',
};
