import { useLanguageStore, type Locale } from './useLanguageStore';

/** Words that only a screen reader says: labels of buttons that show nothing but an icon. */
const words = {
  bg: {
    showPassword: 'Покажи паролата',
    hidePassword: 'Скрий паролата',
    clear: 'Изчисти',
    previous: 'Предишно',
    next: 'Следващо',
    locationOn: 'Местоположението е включено',
    locationOff: 'Местоположението е изключено',
  },
  en: {
    showPassword: 'Show password',
    hidePassword: 'Hide password',
    clear: 'Clear',
    previous: 'Previous',
    next: 'Next',
    locationOn: 'Location is on',
    locationOff: 'Location is off',
  },
  zh: {
    showPassword: '显示密码',
    hidePassword: '隐藏密码',
    clear: '清除',
    previous: '上一个',
    next: '下一个',
    locationOn: '定位已开启',
    locationOff: '定位已关闭',
  },
  es: {
    showPassword: 'Mostrar la contraseña',
    hidePassword: 'Ocultar la contraseña',
    clear: 'Borrar',
    previous: 'Anterior',
    next: 'Siguiente',
    locationOn: 'La ubicación está activada',
    locationOff: 'La ubicación está desactivada',
  },
  fr: {
    showPassword: 'Afficher le mot de passe',
    hidePassword: 'Masquer le mot de passe',
    clear: 'Effacer',
    previous: 'Précédent',
    next: 'Suivant',
    locationOn: 'La localisation est activée',
    locationOff: 'La localisation est désactivée',
  },
  ro: {
    showPassword: 'Arată parola',
    hidePassword: 'Ascunde parola',
    clear: 'Șterge',
    previous: 'Anterior',
    next: 'Următor',
    locationOn: 'Locația este activată',
    locationOff: 'Locația este dezactivată',
  },
  el: {
    showPassword: 'Εμφάνιση κωδικού',
    hidePassword: 'Απόκρυψη κωδικού',
    clear: 'Καθαρισμός',
    previous: 'Προηγούμενο',
    next: 'Επόμενο',
    locationOn: 'Η τοποθεσία είναι ενεργή',
    locationOff: 'Η τοποθεσία είναι ανενεργή',
  },
  ru: {
    showPassword: 'Показать пароль',
    hidePassword: 'Скрыть пароль',
    clear: 'Очистить',
    previous: 'Предыдущее',
    next: 'Следующее',
    locationOn: 'Геолокация включена',
    locationOff: 'Геолокация выключена',
  },
} satisfies Record<Locale, Record<string, string>>;

export const useSpoken = () => words[useLanguageStore((state) => state.locale)];
