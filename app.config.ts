import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, CodeGenerator, withAndroidStyles, withMainApplication } from 'expo/config-plugins';

const config: ExpoConfig = {
  name: 'Түгээлт',
  slug: 'tugeelt',
  version: '1.0.0',
  orientation: 'portrait',
  platforms: ['android', 'web'],
  icon: './assets/icon.png',
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png' },
  android: {
    package: 'mn.tugeelt.app',
    // One more with every package that is handed out.
    versionCode: 1,
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: '#ff8826' },
    permissions: [
      'ACCESS_FINE_LOCATION',
      'ACCESS_COARSE_LOCATION',
      'CAMERA',
      'BLUETOOTH_CONNECT',
      'POST_NOTIFICATIONS',
      'USE_BIOMETRIC',
    ],
    // Libraries and the project's template ask for more than the app uses.
    blockedPermissions: [
      'RECORD_AUDIO',
      'SYSTEM_ALERT_WINDOW',
      'READ_EXTERNAL_STORAGE',
      'WRITE_EXTERNAL_STORAGE',
    ],
  },
  plugins: [
    // Back offices are reached by plain "http://", which release builds refuse by default.
    ['expo-build-properties', { android: { usesCleartextTraffic: true } }],
    [
      'expo-notifications',
      { icon: './assets/notification.png', color: '#ff8826', defaultChannel: 'fex7-suvag' },
    ],
    ['expo-camera', { recordAudioAndroid: false }],
    'expo-location',
    'expo-local-authentication',
    'expo-secure-store',
    '@maplibre/maplibre-react-native',
  ],
};

/**
 * By itself the phone's HTTP client sends a request again when its connection breaks before the answer, also one that
 * the server has carried out: a second document. It doesn't after a ProtocolException, and still tries the server's
 * next address when one can't be reached. A request on a connection that the server has closed since the last one isn't
 * repeated then either, so each connection is looked at before it is used: the client leaves a closed one alone.
 */
const sentOnce = withMainApplication(config, (app) => {
  app.modResults.contents = CodeGenerator.mergeContents({
    src: app.modResults.contents,
    tag: 'sent-once',
    comment: '//',
    anchor: /loadReactNative\(this\)/,
    offset: 0,
    newSrc: `    with(com.facebook.react.modules.network.OkHttpClientProvider) {
      setOkHttpClientFactory {
        createClientBuilder()
          .eventListener(object : okhttp3.EventListener() {
            override fun connectionAcquired(call: okhttp3.Call, connection: okhttp3.Connection) {
              // From one of these the client reads all the time by itself.
              if (connection.protocol() == okhttp3.Protocol.HTTP_2) return
              val socket = connection.socket()
              val timeout = socket.soTimeout
              val closed = try {
                socket.soTimeout = 1
                // Its end, or something that nobody has asked for.
                socket.getInputStream().read()
                true
              } catch (e: java.io.IOException) {
                e !is java.net.SocketTimeoutException
              }
              if (closed) socket.close() else socket.soTimeout = timeout
            }
          })
          .addNetworkInterceptor { chain ->
            try {
              chain.proceed(chain.request())
            } catch (e: java.io.IOException) {
              // Reading does no harm twice. A time-out is never repeated, and is known by its class.
              val asItIs = chain.request().method == "GET" || e is java.io.InterruptedIOException
              throw if (asItIs) e else java.net.ProtocolException(e.message)
            }
          }
          .build()
      }
    }`,
  }).contents;
  return app;
});

/**
 * The screens are light, so what the phone draws for them is light in its dark mode too, and it must not darken them
 * by itself, as some phones do. The start shows a plain ground instead of the template's picture.
 */
export default withAndroidStyles(sentOnce, (android) => {
  for (const style of android.modResults.resources.style ?? []) {
    if (style.$.name === 'AppTheme') style.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    if (style.$.name === 'Theme.App.SplashScreen')
      style.item = [{ $: { name: 'android:windowBackground' }, _: '@color/splashscreen_background' }];
  }
  AndroidConfig.Styles.setStylesItem({
    xml: android.modResults,
    parent: { name: 'AppTheme' },
    item: { $: { name: 'android:forceDarkAllowed', 'tools:targetApi': '29' }, _: 'false' },
  });
  return android;
});
