import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Tumulul de lângă Pomorie ascunde o încăpere care seamănă cu o uriașă ciupercă de piatră. La mijloc se ridică o coloană goală pe dinăuntru, iar din ea bolta se deschide ca o umbrelă și coboară spre zidul rotund. Mormântul e din vremea romană, probabil din secolele II–III, iar altul la fel nu se cunoaște în Balcani. Ajungi la el printr-un coridor lung, zidit, care te duce din câmp drept sub tumul.',
    admission: '4 leve (2 €)',
    tips: 'Tumulul e la câțiva kilometri la vest de oraș, lângă drumul spre Burgas. Înăuntru e răcoare și semiîntuneric: așteaptă un minut, să ți se obișnuiască ochii.',
  },
  content: {
    heroSubtitle: 'Un copac de piatră sub un tumul înierbat',
    fullDescription:
      'Pe dinafară e o movilă în mijlocul câmpului, pe lângă care mașinile trec fără să încetinească. Înăuntru, coridorul te duce într-o încăpere rotundă, iar în mijlocul ei crește o coloană care se revarsă în tavan ca un copac cu o singură coroană. Cine a născocit-o nu știm. Sigur le-a explicat îndelung zidarilor.',
  },
};
