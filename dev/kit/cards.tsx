/*
 * Shows the container components with plain text inside, so that padding, shadow and colour can be
 * seen with real content. Only the touchable box changes anything: it is given an item and a state
 * setter, and its text follows what it reports.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  DialogniiAnkhaaruulga,
  Khairtsag,
  Khuree,
  KhureeKhooson,
  WEMText,
} from '#/khuudas/bureldekhuunKheseg';
import { Specimen } from './specimen';

export default function Cards() {
  // The setter itself is the onPress handler, so the first argument the box passes becomes the
  // text. While this is the empty string, which is falsy, the box shows its prompt instead.
  // Nothing here sets it back, so the prompt returns only with a remount or an empty value.
  const [tapped, setTapped] = useState('');
  return (
    <>
      <Specimen name="Khairtsag">
        <Khairtsag>
          <WEMText text="Энгийн хайрцаг" />
        </Khairtsag>
        <Khairtsag suudergui={false}>
          <WEMText text="Сүүдэртэй" />
        </Khairtsag>
        <Khairtsag isTouchable suudergui={false} item="Дарагдлаа" onPress={setTapped}>
          <WEMText text={tapped || 'Дарж болох хайрцаг'} />
        </Khairtsag>
      </Specimen>
      <Specimen name="KhureeKhooson">
        <KhureeKhooson style={{ backgroundColor: '#f0f2f5' }}>
          <WEMText text="Нийт: 12" />
          <WEMText text="Дүн: 1,250,000₮" />
        </KhureeKhooson>
      </Specimen>
      <Specimen name="Khuree">
        <View style={{ height: 110, backgroundColor: '#d8e2ec' }}>
          <Khuree style={{ padding: 12 }}>
            <WEMText text="Дэлгэцийн үндсэн хэсэг" />
          </Khuree>
        </View>
      </Specimen>
      <Specimen name="DialogniiAnkhaaruulga">
        <DialogniiAnkhaaruulga ankhaaruulga="Хэрэглэгчийн авлагын дээд хэмжээ хэтэрсэн тул бэлнээр тооцоо хийнэ." />
        <DialogniiAnkhaaruulga
          ankhaaruulga="Баримт батлагдсан."
          todUngu="#309735"
          khairtsagKhevShinj={{ backgroundColor: '#d6e3c8' }}
        />
      </Specimen>
    </>
  );
}
