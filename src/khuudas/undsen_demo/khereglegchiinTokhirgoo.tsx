import { View } from 'react-native';
import { UNGU } from '#/khuudas/bureldekhuunKheseg/ungu';
import { MiniiBulaniiTolgoi } from '#/khuudas/undsen/miniiBulan';
import { APPZAM } from '#/server_client/appzam';
import { neekh } from '#/server_client/khudulguun';
import { khevShinj } from '#/server_client/togtmol';

/** The way out of the demo. There is no session to end. */
export default function KhereglegchiinTokhirgooDemo() {
  return (
    <View style={[khevShinj.khuudas, { backgroundColor: UNGU.tsagaan }]}>
      <MiniiBulaniiTolgoi garakh={() => neekh(APPZAM.NEVTREKH)} />
    </View>
  );
}
