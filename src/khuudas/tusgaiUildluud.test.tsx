import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { overlayGone, practiceForClient } from '#/server_client/testPractice';
import { tuluvUgukh } from '#/server_client/tuluv';
import TusgaiUildluud from './tusgaiUildluud';

const ALKHAM = 'zmstg/fex/khuadshash';
const DUGAAR = 'zmstg/fex/bubushegnsh';
const ASUULGA = 'zmstg/fex/uebaudja';
const sonorduulgaKharuulakh = jest.fn();

const practice = practiceForClient();
beforeEach(() => {
  practice.signInAs('TugeeltiinManager');
  sonorduulgaKharuulakh.mockClear();
  tuluvUgukh({ sonorduulgaKharuulakh });
  render(<TusgaiUildluud />);
});

const darakh = (mur: string) => fireEvent.press(screen.getByText(mur));
const toasts = () => sonorduulgaKharuulakh.mock.calls.map(([garchig, tailbar]) => [garchig, tailbar]);

test('a step shows what the server answers, and nothing over its refusal', async () => {
  practice.answerNext(ALKHAM, { json: { zuruu: 2 } }, { status: 500, json: { aldaa: 'Алхам алга' } });
  darakh('5. ТүгМ - буцаалтын хуваарилсан');
  await waitFor(() => expect(toasts()).toEqual([['Хариу', '{"zuruu":2}']]));
  expect(practice.accepted(ALKHAM)).toEqual([
    {
      khyanaltiinKhusnegt: 'Khyanalt_BTS',
      khyanaltiinKhoch: 'ZB_J1-0005',
      shalguuriinUildel: 'ButsaaltaaMashindKhuviarlaya',
    },
  ]);
  darakh('15. ТүгМ - ачсан - 104');
  await waitFor(() => expect(toasts()).toHaveLength(2));
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(toasts()[1]).toEqual(['Анхаар', 'Алхам алга']);
  expect(toasts()).toHaveLength(2);
});

test('the numbering starts anew only once the documents are gone', async () => {
  practice.answerNext(ASUULGA, { json: [{ BARIMTUUDAAUSTGAYA: 'Amjiltgui' }] });
  darakh('Бүх баримтуудыг цэвэрлэх');
  await overlayGone();
  expect(practice.accepted(DUGAAR)).toEqual([]);
  darakh('Бүх баримтуудыг цэвэрлэх');
  await overlayGone();
  darakh('1-р алхамаас эхлэх');
  await overlayGone();
  const dugaaruud = {
    turshiltiinZakhialgiinDugaar: '1',
    turshiltiinButsaaltiinDugaar: '1',
    turshiltiinKhudulguuniiDugaar: '1',
  };
  expect(practice.accepted(DUGAAR)).toEqual([
    { ...dugaaruud, turshiltiinKhudulguuniiUdkiinDugaar: '1' },
    { ...dugaaruud, turshiltiinUdkiinDugaar: '82', turshiltiinBagtsiinDugaar: '28' },
  ]);
  expect(toasts()).toEqual([
    ['Амжилттай', 'Баримтуудыг устгалаа'],
    ['Амжилттай', ''],
  ]);
});
