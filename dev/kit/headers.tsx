/*
 * Shows the two header components and the gradient background in fixed settings, one specimen
 * below another. The TolgoiEngiin specimens differ only in their props: which press handlers are
 * given, whether the list is loading, and whether the right button has its own icon and caption.
 * The component keeps no state and loads nothing, so what appears depends on these props alone.
 */
import AntDesign from '@expo/vector-icons/AntDesign';
import { Tolgoi, TolgoiEngiin, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { UndsenLinearGradient } from '#/khuudas/bureldekhuunKheseg/gradient';
import { Specimen } from './specimen';

/**
 * Some specimens leave out onPressLeft or onPressRight on purpose, so a handler that does nothing
 * still differs from no handler at all. Removing it from a specimen changes the case being shown.
 */
const nothing = () => {};

export default function Headers() {
  return (
    <>
      <Specimen name="TolgoiEngiin">
        <TolgoiEngiin khuudasniiNer="Барааны жагсаалт" onPressLeft={nothing} onPressRight={nothing} />
      </Specimen>
      <Specimen name="busy">
        <TolgoiEngiin
          khuudasniiNer="Барааны жагсаалт"
          onPressLeft={nothing}
          onPressRight={nothing}
          jagsaaltDuudajBaina
        />
      </Specimen>
      <Specimen name="busy, back button stays">
        <TolgoiEngiin
          khuudasniiNer="Барааны жагсаалт"
          onPressLeft={nothing}
          jagsaaltDuudajBaina
          zuunTovchAlgaBolgokhgui
        />
      </Specimen>
      <Specimen name="back button only">
        <TolgoiEngiin khuudasniiNer="Нууц үг солих" onPressLeft={nothing} />
      </Specimen>
      <Specimen name="title alone">
        <TolgoiEngiin khuudasniiNer="Холболтын тохиргоо" />
      </Specimen>
      <Specimen name="long title, own right button">
        <TolgoiEngiin
          khuudasniiNer="Түгээгчээс агуулах руу хийсэн хөдөлгөөний задаргаа"
          onPressLeft={nothing}
          onPressRight={nothing}
          baruunZurag={() => <AntDesign name="save" size={28} color="#027aff" />}
          baruunZuragNer="Хадгалах"
        />
      </Specimen>
      <Specimen name="Tolgoi">
        <Tolgoi khuudasniiNer="Тайлан" onPressLeft={nothing} onPressRight={nothing} />
      </Specimen>
      <Specimen name="UndsenLinearGradient">
        <UndsenLinearGradient style={{ height: 120, justifyContent: 'flex-end' }}>
          <WEMText text="Миний булан" style={{ color: '#fff' }} />
        </UndsenLinearGradient>
      </Specimen>
    </>
  );
}
