import type { ReactNode, Ref } from 'react';
import { type NativeScrollEvent, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { SergeekhTatalt } from '#/platform/sergeekhTatalt';
import { isCloseToBottom } from '#/server_client/text';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';

interface IkhBieScrollProps {
  children?: ReactNode;
  /** Laid over the outer box, which fills the space given. */
  style?: StyleProp<ViewStyle>;
  /** Laid over the box around the content. */
  guildDotorKhevShinj?: StyleProp<ViewStyle>;
  /** The refresh mode: pull-to-refresh and the three actions below. */
  isRefreshAndEvent?: boolean;
  refreshing?: boolean;
  onRefresh?: () => void;
  /** Run when the user scrolls into the last third: once in a run of the app, whatever the screen. */
  loadMoreData?: () => void;
  /** Run on every scroll event. */
  guiltAjillakhTutamdFunc?: () => void;
  scrollRef?: Ref<ScrollView>;
}

/** The scroll area of forms and pages. */
export function IkhBieScroll({
  children,
  style,
  guildDotorKhevShinj,
  isRefreshAndEvent,
  refreshing = false,
  onRefresh,
  loadMoreData,
  guiltAjillakhTutamdFunc,
  scrollRef,
}: IkhBieScrollProps) {
  function guisen({ nativeEvent }: { nativeEvent: NativeScrollEvent }) {
    guiltAjillakhTutamdFunc?.();
    if (!tuluvAvya().finishloadMoreData && isCloseToBottom(nativeEvent)) {
      tuluvUgukh({ finishloadMoreData: true });
      loadMoreData?.();
    }
  }
  const aguulga = <View style={guildDotorKhevShinj}>{children}</View>;
  return (
    <View style={[{ flex: 1 }, style]}>
      {isRefreshAndEvent ? (
        <ScrollView
          ref={scrollRef}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          refreshControl={onRefresh && <SergeekhTatalt refreshing={refreshing} onRefresh={onRefresh} />}
          scrollEventThrottle={400}
          onScroll={guisen}
        >
          {aguulga}
        </ScrollView>
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled">{aguulga}</ScrollView>
      )}
    </View>
  );
}
