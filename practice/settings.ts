/** The app's build configuration for the practice server. These are no secrets: they open nothing else. */
export const appSettings = {
  EXPO_PUBLIC_TOKEN_USER: 'dadlaga01',
  EXPO_PUBLIC_TOKEN_PASSWORD: 'dadlaga-token-01',
  EXPO_PUBLIC_TICKET: 'ZGFkbGFnYS10YXNhbGJhcg==',
  EXPO_PUBLIC_DEMO_USER: 'demo',
  EXPO_PUBLIC_DEMO_PASSWORD: 'demo',
  EXPO_PUBLIC_EMPLOYEE_CODE: '2468',
};

/** What the connection settings of the app hold to reach the practice server. */
export const ORGANISATION = 'nomgon';

/** The one password of all practice employees. */
export const PASSWORD = '1234';
