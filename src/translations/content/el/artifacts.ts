import type { NamesOf } from '../names';

export const artifacts: NamesOf<'artifacts'> = {
  artifacts: {
    'levski-pistolet': { nameBg: 'Το πιστόλι του Λέφσκι' },
    'levski-apostol': { nameBg: 'Βασίλ Λέφσκι – Ο Απόστολος της Ελευθερίας' },
    'istoriq-slawqnobylgarska': { nameBg: 'Σλαβοβουλγαρική Ιστορία' },
    'preslav-zlatna-tsarkva': { nameBg: 'Χρυσό μετάλλιο της Πρεσλάβας' },
    'trakijski-jrec': { nameBg: 'Θράκας Ιερέας' },
    'tsar-samuil-korona': { nameBg: 'Στέμμα του τσάρου Σαμουήλ' },
    'coin-tsar-ivan-asen': { nameBg: 'Νόμισμα του Τσάρεβετς' },
    'krumova-chasha': { nameBg: 'Κύπελλο-κρανίο του Κρούμ' },
    'rodopski-kristal': { nameBg: 'Κρύσταλλο της Ροδόπης' },
    'dionisii-fire': { nameBg: 'Φωτιά του Διονύσου' },
    'zlaten-riton': { nameBg: 'Χρυσό ρυτό' },
    'narodna-nosiya': { nameBg: 'Βουλγαρική παραδοσιακή φορεσιά' },
    'uniforma-opalchenec': { nameBg: 'Στολή Βούλγαρου εθελοντή' },
    'baba-vida-kluch': { nameBg: 'Κλειδί της Μπάμπα Βίντα' },
    'oborishte-scene': { nameBg: 'Η Συνέλευση του Ομπορίστε' },
  },
  collections: {
    'levski-relics': 'Λείψανα του Λέφσκι',
    'vazrazhdane-docs': 'Έγγραφα της Εθνικής Αναγέννησης',
    'april-uprising': 'Σύμβολα της Εξέγερσης του Απριλίου',
    'medieval-treasures': 'Μεσαιωνικοί θησαυροί',
    'thracian-treasures': 'Θρακικοί θησαυροί',
  },
};
