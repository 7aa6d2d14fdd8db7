import { Redirect } from 'expo-router';

export default function Myths() {
  return <Redirect href="/(tabs)/myths" />;
}
