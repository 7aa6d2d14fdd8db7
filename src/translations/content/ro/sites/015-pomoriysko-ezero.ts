import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Doar o limbă îngustă de nisip desparte Lacul Pomorie de mare, iar apa lui e mai sărată decât a ei. De aceea trăiesc aici răcușori și alge care atrag mii de păsări de pe drumul migrației Via Pontica. Piciorongii și ciocîntorșii umblă prin apa mică, iar chirele de mare cuibăresc pe insulițe artificiale. Nămolul negru de pe fund e vestit de veacuri pentru puterea lui de leac.',
    workingHours: 'Tot anul',
    admission: 'Centrul de vizitare: 3 leve (1,50 €)',
  },
  content: {
    heroSubtitle: 'O oglindă sărată pentru mii de păsări',
    fullDescription:
      'De o parte a fâșiei înguste vuiesc valurile, de cealaltă apa abia se mișcă. În ea stau păsări cu picioare atât de lungi, că par desenate de un copil. Vin pentru răcușori și pentru liniște. Ia un binoclu și rămâi pe potecă: aici ce e mai frumos începe când te oprești.',
  },
};
