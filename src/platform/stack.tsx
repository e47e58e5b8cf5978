import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

/** A stack of full-window screens. */
export const Stack = createNativeStackNavigator<ParamListBase>();
