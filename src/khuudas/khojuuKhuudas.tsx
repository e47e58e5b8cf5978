import { type ComponentType, useEffect, useState } from 'react';

type Khuudas = ComponentType<object>;

/**
 * A screen whose module runs when it is first drawn, or before that when `beldye` is called. In place of React's
 * `lazy`, which holds what it has loaded back for 300 ms.
 */
export function khojuuKhuudas(achaalagch: () => Promise<{ default: unknown }>) {
  let belenKhuudas: Khuudas | undefined;
  const beldye = async () => {
    belenKhuudas ??= (await achaalagch()).default as Khuudas;
    return belenKhuudas;
  };

  // biome-ignore lint/correctness/noComponentHookFactories: made once for each screen, never while drawing.
  function KhojuuKhuudas(props: object) {
    const [Khuudas, setKhuudas] = useState(() => belenKhuudas);
    useEffect(() => {
      if (Khuudas) return;
      beldye().then(
        (belen) => setKhuudas(() => belen),
        // Thrown while drawing, it reaches the message from which the user can try again.
        (aldaa) =>
          setKhuudas(() => {
            throw aldaa;
          }),
      );
    }, []);
    return Khuudas ? <Khuudas {...props} /> : null;
  }
  return Object.assign(KhojuuKhuudas, { beldye });
}
