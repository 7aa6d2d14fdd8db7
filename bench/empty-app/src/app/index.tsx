import { Text, View } from 'react-native';

export default function First() {
  return (
    <View testID="first">
      <Text>Empty</Text>
    </View>
  );
}
