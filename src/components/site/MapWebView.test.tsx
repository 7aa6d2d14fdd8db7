import { render, screen } from '@testing-library/react-native';

import { MapWebView } from './MapWebView';

const mockPermission = { isAllowed: true, isApproximate: false };
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('@/services/phone/location', () => ({
  checkLocationPermission: async () => mockPermission.isAllowed,
  isPositionApproximate: async () => mockPermission.isApproximate,
}));

test.each([
  [true, false, true],
  [true, true, false],
  [false, false, false],
])(
  'the map shows the route only to players whose precise position is allowed: %s, approximate %s',
  async (isAllowed, isApproximate, expected) => {
    Object.assign(mockPermission, { isAllowed, isApproximate });
    render(<MapWebView page="<html></html>" label="Рила" />);
    expect((await screen.findByLabelText('Рила')).props.geolocationEnabled).toBe(expected);
  },
);
