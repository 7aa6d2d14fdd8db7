import type { NamesOf } from '../names';

export const gallery: NamesOf<'gallery'> = {
  artifacts: {
    'trakijski-jrec': { nameBg: 'Θράκας πολεμιστής' },
    'mech-kubrat': { nameBg: 'Το σπαθί του Κουβράτ' },
    'krumova-chasha': { nameBg: 'Το κύπελλο του Κρούμου' },
    'tsar-samuil-korona': { nameBg: 'Το στέμμα του Σαμουήλ' },
    'prasten-kaloyan': { nameBg: 'Το δαχτυλίδι του Καλογιάν' },
    'skiptar-simeon': { nameBg: 'Το σκήπτρο του Συμεών' },
    'preslav-zlatna-tsarkva': { nameBg: 'Η Χρυσή Εκκλησία της Πρεσλάβας' },
    'krast-boris-i': { nameBg: 'Σταυρός του Βόρη Α΄' },
    'istoriq-slawqnobylgarska': { nameBg: 'Η Ιστορία του Παΐσιου' },
    'rafailov-krast': { nameBg: 'Ο Σταυρός του Ραφαήλ' },
    'radetzky-korab': { nameBg: 'Το πλοίο Ραντέτσκι' },
  },
  scenes: {
    'oborishte-scene': { hintBg: '📍 Επισκέψου τον ιστορικό τόπο Ομπορίστε, κοντά στο Παναγκιούριστε' },
    'botev-kozloduy': {
      nameBg: 'Η αποβίβαση στο Κοζλοντούι',
      hintBg: '📍 Επισκέψου το μουσείο του ατμόπλοιου Ραντέτσκι στο Κοζλοντούι',
    },
    'zalavyaneto-levski': {
      nameBg: 'Η σύλληψη του Λέφσκι',
      hintBg: '📍 Επισκέψου το πανδοχείο της Κάκρινα, κοντά στο Λόβετς',
    },
    'batak-scene': { hintBg: '📍 Επισκέψου την ιστορική εκκλησία Σβέτα Νεντέλια στο Μπάτακ' },
  },
  creatures: {
    vampir: { nameBg: 'Βρικόλακας' },
  },
  uniqueRewards: {
    'oganqt-na-shipka': {
      nameBg: 'Η Φωτιά της Σίπκα',
      hintBg:
        '🏆 Επισκέψου τα μέρη του Ρωσοτουρκικού Πολέμου (Πλέβεν + Σίπκα) και ολοκλήρωσε την αποστολή της Εξέγερσης του Απριλίου',
    },
    'tarnovska-korona': {
      nameBg: 'Το στέμμα του Τάρνοβο',
      hintBg:
        '🏆 Επισκέψου το Τσάρεβετς, την Πλίσκα και την Πρεσλάβα και ολοκλήρωσε την αποστολή των Βούλγαρων τσάρων',
    },
    'salzata-na-rila': {
      nameBg: 'Το Δάκρυ της Ρίλας',
      hintBg:
        '🏆 Επισκέψου το Μοναστήρι της Ρίλας, τις πυραμίδες του Στομπ και τις λίμνες της Ρίλας και ολοκλήρωσε την αποστολή των ιερών τόπων',
    },
    'zlatoto-na-trakite': {
      nameBg: 'Ο Χρυσός των Θρακών',
      hintBg:
        '🏆 Επισκέψου και τα δύο αξιοθέατα στη Μαντάρα και το μουσείο στο Κάρτζαλι και ολοκλήρωσε την αποστολή «Ο Μυστικός Κόσμος των Θρακών»',
    },
    'pazitel-na-balgariq': {
      nameBg: 'Φύλακας της Βουλγαρίας',
      hintBg: '🏆 Επισκέψου 200 μέρη και ξεκλείδωσε και τα 4 μοναδικά έπαθλα',
    },
  },
  routeRewards: {
    monasteries: { nameBg: 'Οι ιεροί τόποι' },
    'ilinden-preobrazhenie': { nameBg: 'Η Εξέγερση του Ίλιντεν' },
    'liberation-war': { nameBg: 'Το μνημείο της Σίπκα' },
  },
  camera: {
    'rafailov-krast': 'Ο Σταυρός του Ραφαήλ',
    'coin-tsar-ivan-asen': 'Νόμισμα του Ιβάν Ασάν Β΄',
    'rev-orajia': 'Επαναστατικά όπλα',
    'bust-sevt-iii': 'Προτομή του Σεύθη Γ΄',
    'paisiy-istoriya': 'Σλαβοβουλγαρική Ιστορία',
    'pechat-BRCK': 'Σφραγίδα της Επαναστατικής Επιτροπής',
    'znameto-na-shipka': 'Ρωσοτουρκικός Πόλεμος',
  },
};
