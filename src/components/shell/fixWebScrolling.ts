import { FlatList, InteractionManager, Platform, type LayoutChangeEvent } from 'react-native';

if (Platform.OS === 'web') {
  // A FlatList renders more rows when the browser is idle, and that may never happen. With a deadline in milliseconds
  // react-native-web uses a timer instead.
  InteractionManager.setDeadline(16);

  // A list that still scrolls while another page covers it believes that it is at the top, and renders the rows there.
  // It gets a layout event when it is visible again. A scroll event then tells it its real position.
  const reportScrollPosition = ({ nativeEvent }: LayoutChangeEvent) =>
    (nativeEvent as unknown as { target: Element }).target.dispatchEvent(new Event('scroll'));
  Object.assign(FlatList, { defaultProps: { onLayout: reportScrollPosition } });

  // On computers, scrollbars narrow every page and stand as a white stripe beside dark ones.
  document.head.insertAdjacentHTML('beforeend', '<style>* { scrollbar-width: none }</style>');
}
