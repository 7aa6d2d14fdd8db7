import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Cetatea ardea, iar la capătul capului rămăseseră patruzeci de fete. În urma lor veneau torțe, în față era doar marea. Cea mai mare și-a despletit părul și l-a împletit cu al următoarei, ca să nu se sperie niciuna și niciuna să nu rămână singură. Apoi s-au luat de mână și au făcut un pas. Pescarii spun că, atunci când bate vântul de nord, încă li se aude cântecul. Și că, dacă numeri glasurile, ies patruzeci și unu.',
  historyBg:
    'Capul intră doi kilometri în mare și e cetate încă de pe vremea tracilor. În secolul al XIV-lea conduce de aici Dobrotici, stăpânul Dobrogei, iar corăbiile lui neliniștesc până și Genova.',
  funFactBg:
    'Caliacra e un cuvânt grecesc și înseamnă „capul frumos”. Înainte, tracii tirizi îi ziceau locului Tirizis.',
  folkTaleBg:
    'Într-o peșteră de sub cap, un zmeu cu șapte capete ținea două fiice de împărat. A coborât la el Sarî Saltuk, un derviș cu sabie de lemn, și i-a tăiat capetele unul câte unul. Un șiret însă a strâns limbile și a cerut răsplata. Împăratul i-a pus pe amândoi într-un cazan cu apă clocotită. Mincinosul a fiert, iar dervișul doar a asudat. Creștinii ascultau, dădeau din cap și ziceau: „Ăsta era Sfântul Nicolae.”',
  beliefsBg:
    'Dacă vii prima dată, lasă-i vântului un fir din haină, ca să nu ia ceva mai mare. Fetele nu-și împletesc părul la capătul capului: acolo cozile sunt deja făgăduite mării.',
};
