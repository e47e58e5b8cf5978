import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type * as Utasnii from './stack';

type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  StackNavigationState<ParamListBase>,
  object,
  EventMapBase,
  object
>;

/** The screens have neither headers nor transitions, so the browser needs no more than this. */
function StackZagvar(props: Props) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  return (
    <NavigationContent>
      {state.routes.map(({ key }, i) => (
        <View key={key} style={i === state.index ? styles.khuudas : styles.dor}>
          {descriptors[key]?.render()}
        </View>
      ))}
    </NavigationContent>
  );
}

export const Stack = createNavigatorFactory(StackZagvar)() as unknown as typeof Utasnii.Stack;

const styles = StyleSheet.create({ khuudas: { flex: 1 }, dor: { display: 'none' } });
