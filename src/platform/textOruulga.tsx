/** The text input. Its browser form adds what react-native-web lacks. */
export { TextInput as TextOruulga } from 'react-native';
