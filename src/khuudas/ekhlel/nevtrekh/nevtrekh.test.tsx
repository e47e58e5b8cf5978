import AsyncStorage from '@react-native-async-storage/async-storage';
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert, TextInput } from 'react-native';
import { Context, type ContextUtga } from '#/khuudas/context';
import { biometrAsuuya, biometrBurtgelteiEsekh } from '#/platform/biometr';
import { Stack } from '#/platform/stack';
import { khandakhMedeelelUgukh_resolve, khereglegchiinMedeelelUgukh } from '#/server_client/khadgalalt';
import { khudulguuniiRef } from '#/server_client/khudulguun';
import { nevtrekh_suuri } from '#/server_client/nevtrekh';
import { tokhirgoo } from '#/server_client/tokhirgoo';
import { tuluvAvya, tuluvUgukh } from '#/server_client/tuluv';
import { BULGUUD } from '#/server_client/turul';
import Nevtrekh from './index';

jest.mock('#/server_client/nevtrekh', () => ({ nevtrekh_suuri: jest.fn() }));
jest.mock('#/server_client/bairshil', () => ({ bairshilOlokh: jest.fn() }));
jest.mock('#/platform/biometr', () => ({
  biometrTukhuurumjtaiEsekh: async () => true,
  biometrBurtgelteiEsekh: jest.fn(),
  biometrTurluudAvya: async () => ['khuruu'],
  biometrAsuuya: jest.fn(),
}));
const nuuts: Record<string, string | null> = {};
jest.mock('#/platform/nuutsKhadgalalt', () => ({
  nuutsAvya: async (ner: string) => nuuts[ner] ?? null,
  nuutsUgukh: async (ner: string, utga: string | null) => {
    nuuts[ner] = utga;
  },
}));

const server = jest.mocked(nevtrekh_suuri);
const toast = jest.fn();
const context = {
  setsuljeeguiGorim: jest.fn(),
  setbarStyleGaraasUgukh: jest.fn(),
  setnevterchOrson: jest.fn(),
} as unknown as ContextUtga;
const reply = {
  buleg: 'Tugeegch' as const,
  ajiltniiKhoch: 'A1',
  ajiltniiNer: 'Бат',
  salbariinKhoch: '001',
  aguulakhuud: [],
  tulkhuur: 'key',
  aldaa: '',
};
const remembered = { khoch: 'bat', gerege: 'secret', sanuulakhEsekh: true, biometriceerEsekh: true };

beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
  await AsyncStorage.setItem('@ImeiCode', '"device-1"');
  await khandakhMedeelelUgukh_resolve({ khandakhKhayag: 'server:80', baiguullaga: 'Nomgon', chiglel: '' });
  tuluvUgukh({ sonorduulgaKharuulakh: toast, khandakhErkh: undefined, token: undefined });
  Object.assign(tokhirgoo, { demoNer: null, demoNuutsUg: null });
});

const name = () => screen.getByPlaceholderText('Нэвтрэх нэр');
const password = () => screen.getByPlaceholderText('Нэвтрэх үг');
const press = (label: string) => act(async () => void fireEvent.press(screen.getByLabelText(label)));
const nothing = () => null;
const Other = () => null;

async function open() {
  render(
    <Context value={context}>
      <NavigationContainer ref={khudulguuniiRef} onUnhandledAction={nothing}>
        <Stack.Navigator>
          <Stack.Screen name="login" component={Nevtrekh} />
          <Stack.Screen name="other" component={Other} />
        </Stack.Navigator>
      </NavigationContainer>
    </Context>,
  );
  // The stored records are read.
  await act(async () => {});
  await act(async () => {});
}

async function logIn(khoch: string, gerege: string) {
  fireEvent.changeText(name(), khoch);
  fireEvent.changeText(password(), gerege);
  await press('Нэвтрэх');
}

test('a login asks the server with the stored settings, starts the session and forgets the typed password', async () => {
  server.mockResolvedValue(reply);
  const push = jest.spyOn(khudulguuniiRef, 'dispatch');
  await open();
  await logIn(' bat ', 'secret');

  expect(server).toHaveBeenCalledWith(
    expect.objectContaining({
      nk: 'Nomgon',
      khoch: 'bat',
      gerege: 'secret',
      imeiCode: 'device-1',
      tugeegchiinKhuvilbar: '7.7.241217',
    }),
    expect.arrayContaining([...BULGUUD]),
  );
  expect(tuluvAvya()).toMatchObject({
    khandakhErkh: { ...reply, nk: 'nomgon', nevtrekhKhoch: 'bat' },
    nevtersenKhereglegch: ' bat ',
    khandakhMedeelel: { khandakhKhayag: 'server:80' },
  });
  expect(context.setnevterchOrson).toHaveBeenCalledWith(true);
  expect(push.mock.calls[0]?.[0]).toMatchObject({ type: 'PUSH', payload: { name: '/undsen' } });
  expect(password().props.value).toBe('');
  // The box was not ticked.
  expect(await AsyncStorage.getItem('@KhereglegchiinMedeelel')).toBe('null');
});

test('the settings of a company stay for its next login and go with the first one elsewhere', async () => {
  server.mockResolvedValue(reply);
  const own = { khandakhKhayag: 'server:80', baiguullaga: 'Nomgon', chiglel: '' };
  const settingsAfterLoginAt = async (elsewhere: object) => {
    for (const place of [own, { ...own, ...elsewhere }]) {
      tuluvUgukh({ baiguullagiinMedeelel: { tatvarTulugchiinDugaar: '1111111' } });
      await khandakhMedeelelUgukh_resolve(place);
      await open();
      await logIn('bat', 'secret');
      screen.unmount();
    }
    return tuluvAvya().baiguullagiinMedeelel;
  };
  expect(await settingsAfterLoginAt({})).toBeDefined();
  for (const elsewhere of [{ khandakhKhayag: 'test:80' }, { baiguullaga: 'Ogoomor' }, { chiglel: 'north' }])
    expect(await settingsAfterLoginAt(elsewhere)).toBeUndefined();
});

test('one attempt at a time, and a failed one leaves the screen as it was', async () => {
  let refuse = (_: null) => {};
  server.mockReturnValue(new Promise((resolve) => (refuse = resolve)));
  const hideOldMessage = jest.fn();
  tuluvUgukh({ sonorduulgaKhaakh: hideOldMessage });
  await open();
  await logIn('bat', 'secret');
  await press('Нэвтрэх');
  await act(async () => void fireEvent(password(), 'submitEditing'));
  expect(server).toHaveBeenCalledTimes(1);
  // With each of the two fields, and with the attempt: it would lie over the button, then over the home.
  expect(hideOldMessage).toHaveBeenCalledTimes(3);
  expect(screen.getByLabelText('Нэвтрэх').props.accessibilityState.busy).toBe(true);

  await act(async () => refuse(null));
  expect(screen.getByLabelText('Нэвтрэх').props.accessibilityState.busy).toBe(false);
  expect(password().props.value).toBe('secret');
  expect(context.setnevterchOrson).not.toHaveBeenCalled();
});

test('an unset demo name matches no field, a set one opens the demo without a server', async () => {
  await AsyncStorage.clear();
  await open();
  await logIn('', '');
  expect(toast).toHaveBeenLastCalledWith('Анхаар', 'Хандах тохиргоог хийнэ үү');
  expect(tuluvAvya().khandakhErkh).toBeUndefined();

  Object.assign(tokhirgoo, { demoNer: 'demo', demoNuutsUg: 'try' });
  await logIn('demo', 'wrong');
  expect(toast).toHaveBeenLastCalledWith('Анхаар', 'Нууц үг таарахгүй байна.');
  expect(tuluvAvya().khandakhErkh).toBeUndefined();
  await logIn('demo', 'try');
  expect(tuluvAvya().khandakhErkh).toMatchObject({ buleg: 'KhudaldaaniiTuluulugch', ajiltniiNer: 'demo' });
  expect(password().props.value).toBe('');
  expect(context.setnevterchOrson).not.toHaveBeenCalled();
  expect(server).not.toHaveBeenCalled();
});

test('empty fields say so, and typing takes the message away', async () => {
  await open();
  await press('Нэвтрэх');
  expect(screen.getByText('Нэвтрэх нэрээ оруулна уу!')).toBeTruthy();
  fireEvent.changeText(password(), 'x');
  expect(screen.queryByText('Нууц үгээ оруулна уу!')).toBeNull();
  expect(screen.getByText('Нэвтрэх нэрээ оруулна уу!')).toBeTruthy();
});

describe('with a remembered login', () => {
  beforeEach(() => {
    jest.mocked(biometrBurtgelteiEsekh).mockResolvedValue(true);
    return khereglegchiinMedeelelUgukh(remembered);
  });
  const leaveAndReturn = async () => {
    for (const step of [StackActions.push('other'), StackActions.pop()])
      await act(async () => khudulguuniiRef.dispatch(step));
  };

  test('a finger logs in with the remembered name and password, also the next time, and nobody who types another name', async () => {
    server.mockResolvedValue(reply);
    jest.mocked(biometrAsuuya).mockResolvedValue(true);
    await open();
    expect(name().props.value).toBe('bat');
    expect(password().props.editable).toBe(false);
    fireEvent.changeText(name(), 'somebody else');
    await press('Цаашид хуруу ашиглан нэвтрэх');
    expect(password().props.editable).toBe(true);
    expect(screen.queryByLabelText('Биометрээр нэвтрэх')).toBeNull();
    fireEvent.changeText(name(), 'bat');
    await press('Биометрээр нэвтрэх');
    expect(server.mock.calls[0]?.[0]).toMatchObject({ khoch: 'bat', gerege: 'secret' });
    expect(tuluvAvya().nevtersenKhereglegch).toBe('bat');
    await leaveAndReturn();
    expect(password().props.editable).toBe(false);
  });

  test('a finger opens the demo when that is what was remembered, and asks for missing settings', async () => {
    jest.mocked(biometrAsuuya).mockResolvedValue(true);
    await AsyncStorage.removeItem('@KhandakhMedeelel');
    await open();
    await press('Биометрээр нэвтрэх');
    expect(toast).toHaveBeenLastCalledWith('Анхаар', 'Хандах тохиргоог хийнэ үү');
    expect(biometrAsuuya).not.toHaveBeenCalled();
    Object.assign(tokhirgoo, { demoNer: 'bat', demoNuutsUg: 'secret' });
    await press('Биометрээр нэвтрэх');
    expect(tuluvAvya().khandakhErkh?.ajiltniiNer).toBe('bat');
    expect(server).not.toHaveBeenCalled();
  });

  test('no finger opens a login that was forgotten since, was not stored for it, or lost its password', async () => {
    await open();
    expect(screen.getByLabelText('Биометрээр нэвтрэх')).toBeTruthy();
    await khereglegchiinMedeelelUgukh(null);
    await leaveAndReturn();
    expect(screen.queryByLabelText('Биометрээр нэвтрэх')).toBeNull();
    expect(password().props.editable).toBe(true);

    for (const less of [{ gerege: '' }, { biometriceerEsekh: false }]) {
      await khereglegchiinMedeelelUgukh({ ...remembered, ...less });
      await leaveAndReturn();
      expect(name().props.value).toBe('bat');
      expect(screen.queryByLabelText('Биометрээр нэвтрэх')).toBeNull();
    }
    // For the next time; now the password is typed.
    await press('Цаашид хуруу ашиглан нэвтрэх');
    expect(password().props.editable).toBe(true);
  });

  test.each(['a finger that is not recognised', 'a phone without one'])(
    '%s leads to the password, and the next login is by finger again',
    async (end) => {
      jest.mocked(biometrAsuuya).mockResolvedValue(false);
      jest.mocked(biometrBurtgelteiEsekh).mockResolvedValue(end !== 'a phone without one');
      jest.spyOn(Alert, 'alert').mockImplementation((_, __, buttons) => buttons?.[0]?.onPress?.());
      server.mockResolvedValue(reply);
      await open();
      const focus = jest.spyOn(TextInput.prototype, 'focus');
      await press('Биометрээр нэвтрэх');
      await waitFor(() => expect(focus).toHaveBeenCalled());
      expect(password().props.editable).toBe(true);
      expect(server).not.toHaveBeenCalled();

      fireEvent.changeText(password(), 'changed');
      await press('Нэвтрэх');
      expect(JSON.parse((await AsyncStorage.getItem('@KhereglegchiinMedeelel'))!)).toMatchObject({
        khoch: 'bat',
        biometriceerEsekh: true,
      });
      expect(Object.values(nuuts)).toEqual(['changed']);
      expect(password().props.editable).toBe(false);
    },
  );

  test('a password typed for one name does not stay when another comes back from the settings', async () => {
    await khereglegchiinMedeelelUgukh({ ...remembered, biometriceerEsekh: false });
    await open();
    fireEvent.changeText(password(), 'typed');
    await leaveAndReturn();
    expect(password().props.value).toBe('typed');
    fireEvent.changeText(name(), 'dorj');
    fireEvent.changeText(password(), 'typed');
    await leaveAndReturn();
    expect([name().props.value, password().props.value]).toEqual(['bat', '']);
  });
});
