import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { StyleSheet, View, type ViewStyle } from 'react-native';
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
        <View key={key} style={[StyleSheet.absoluteFill, i !== state.index && styles.dor]}>
          {descriptors[key]?.render()}
        </View>
      ))}
    </NavigationContent>
  );
}

export const Stack = createNavigatorFactory(StackZagvar)() as unknown as typeof Utasnii.Stack;

// A list that isn't laid out any more, as under `display: none`, forgets how far it was scrolled.
const styles = StyleSheet.create({ dor: { visibility: 'hidden' } as ViewStyle });
