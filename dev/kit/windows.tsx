/*
 * Opens the window components of the kit one at a time, each from its own button. A single state
 * value names the open one, and the components compare it with their own name. Closing sets it
 * back to null, whichever window asks for it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { DundiinModal, ModalTsonkh, Tovch, Tsonkh, WEMText } from '#/khuudas/bureldekhuunKheseg';
import { Dialog, DialogTovch } from '#/khuudas/bureldekhuunKheseg/dialog';
import { Specimen } from './specimen';

/**
 * One value instead of a flag for each window, so two can't be open together. 'window' and 'busy'
 * open the same Tsonkh; 'busy' also marks its right button as loading.
 */
type Opened = 'window' | 'busy' | 'sheet' | 'hosting' | 'dialog' | null;

/**
 * DundiinModal takes the component and its props separately, so the text arrives through
 * componentYwuulakhProps.
 */
function Hosted({ text }: { text: string }) {
  return <WEMText text={text} style={{ padding: 12 }} />;
}

export default function Windows() {
  const [opened, setOpened] = useState<Opened>(null);
  const [saves, setSaves] = useState(0);
  // Takes no argument, so it also serves as setShow, where any value passed is ignored and the
  // sheet closes.
  const close = () => setOpened(null);
  const open = (what: Opened, name: string) => (
    <Tovch tovchniiNer={name} tovchDarakh={() => setOpened(what)} style={{ paddingVertical: 4 }} />
  );
  return (
    <>
      <Specimen name="Tsonkh">
        {open('window', 'Цонх')}
        {open('busy', 'Ачаалж байгаа цонх')}
        <WEMText text={`Хадгалсан: ${saves}`} style={{ textAlign: 'center' }} />
        <Tsonkh
          show={opened === 'window' || opened === 'busy'}
          tsonkhniiNer="Савлагааны тоо оруулах"
          khulAjillagaa={{
            zuunTovch_khul: { utga: 'БУЦАХ', darakhUildel: close },
            baruunTovch_khul: {
              utga: 'ҮРГЭЛЖЛҮҮЛЭХ',
              // Counts the press without closing the window, so several presses can be counted in
              // one opening. БУЦАХ closes it.
              darakhUildel: () => setSaves(saves + 1),
              achaallajBaina: opened === 'busy',
            },
          }}
        >
          <WEMText text="Цонхны агуулга" />
        </Tsonkh>
      </Specimen>
      <Specimen name="ModalTsonkh">
        {open('sheet', 'Доод цонх')}
        <ModalTsonkh show={opened === 'sheet'} setShow={close} modalUndur="40%">
          <WEMText text="Доод цонхны агуулга" style={{ padding: 16 }} />
        </ModalTsonkh>
      </Specimen>
      <Specimen name="DundiinModal">
        {open('hosting', 'Гарчигтай доод цонх')}
        <DundiinModal
          isVisible={opened === 'hosting'}
          onBackdropPress={close}
          khuudasniiNer="Борлуулалтын дэлгэрэнгүй"
          component={Hosted}
          componentYwuulakhProps={{ text: 'Байршуулсан хэсэг' }}
        />
      </Specimen>
      <Specimen name="Dialog">
        {open('dialog', 'Жижиг цонх')}
        <Dialog
          kharuulakh={opened === 'dialog'}
          garchig="Үйлдлээ сонгоно уу"
          khaakhTovch={close}
          gadnaDarakh={close}
          uildluud={
            <>
              <DialogTovch ner="Хаах" darakh={close} />
              <DialogTovch ner="Хадгалах" ungu="#027aff" darakh={close} />
            </>
          }
        >
          <View style={{ paddingVertical: 8 }}>
            <WEMText text="Баримтыг хадгалах уу?" />
          </View>
        </Dialog>
      </Specimen>
    </>
  );
}
