import {
  AndroidConfig,
  CodeGenerator,
  type ConfigPlugin,
  withAndroidManifest,
  withAndroidStyles,
  withAppBuildGradle,
  withGradleProperties,
  withMainActivity,
  withMainApplication,
  withPlugins,
} from 'expo/config-plugins';

/** Adds lines `offset` lines below the one that `anchor` finds. Their tag lets a later run find and renew them. */
const addLines = <Project extends { modResults: { contents: string } }>(
  project: Project,
  tag: string,
  [anchor, offset]: [anchor: RegExp, offset: number],
  newSrc: string,
  imports: string[] = [],
): Project => {
  const src = AndroidConfig.CodeMod.addImports(project.modResults.contents, imports, false);
  const merged = CodeGenerator.mergeContents({ src, newSrc, tag, anchor, offset, comment: '//' });
  project.modResults.contents = merged.contents;
  return project;
};

/**
 * An activity that Android makes anew is handed the intent of its very first start, and then the newest, before
 * JavaScript can hear of it. Only the newest tells what was chosen now, an action at the icon or a link, but
 * `QuickActionsReactActivityLifecycleListener` reads the first.
 */
const withNewestIntent: ConfigPlugin = (config) =>
  withMainActivity(config, (project) => {
    const forgetFirst = '    if (savedInstanceState != null) intent = Intent(Intent.ACTION_MAIN)';
    const keepNewest = `  override fun onNewIntent(intent: Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
    QuickActionsSingleton.launchAction = ExpoQuickActionsModule.convertShortcutIntent(intent)
  }
`;
    addLines(project, 'first-intent', [/super\.onCreate/, 0], forgetFirst);
    return addLines(project, 'newest-intent', [/^class MainActivity/, 1], keepNewest, [
      'android.content.Intent',
      'expo.modules.quickactions.ExpoQuickActionsModule',
      'expo.modules.quickactions.QuickActionsSingleton',
    ]);
  });

/**
 * Expo lets the start picture fade, but on Android 12 and 13 gives that up once the application is left. If Android had
 * already agreed to hand the picture over, nobody takes it away (expo#49048); where nobody asks for it, Android does.
 */
const withSplashThatEnds: ConfigPlugin = (config) =>
  withMainActivity(config, (project) => {
    const leaveItToAndroid = `    if (Build.VERSION.SDK_INT in Build.VERSION_CODES.S..Build.VERSION_CODES.TIRAMISU) {
      splashScreen.clearOnExitAnimationListener()
    }`;
    return addLines(project, 'splash-exit', [/super\.onCreate/, 1], leaveItToAndroid);
  });

/**
 * With HTTP/2 all requests to a server share one connection, and React Native never asks whether it still lives
 * (`OkHttpClientProvider`). A ping does, but it waits behind all that the phone has yet to send: with a larger buffer,
 * a photo on a slow line would pass for a dead connection. Where the line dies while a photo is being sent, the ping
 * never leaves, and only the limit for writing leads to a new connection. Pictures come this way, too, so that
 * everything shares the one cache which React Native keeps.
 */
const withLivingConnections: ConfigPlugin = (config) =>
  withMainApplication(config, (project) => {
    const clients = `    val cache = Cache(cacheDir.resolve("http-cache"), 10L * 1024 * 1024)
    OkHttpClientProvider.setOkHttpClientFactory {
      val dispatcher = Dispatcher()
      OkHttpClientProvider.createClientBuilder()
        .cache(cache)
        // Longer than requests wait, photos aside: OkHttp would repeat what a dead connection left unanswered.
        .pingInterval(100, TimeUnit.SECONDS)
        // As long as a photo may take, which counts as a single write.
        .writeTimeout(3, TimeUnit.MINUTES)
        .dispatcher(dispatcher)
        // Pictures have a client of their own. With more than OkHttp's five at a time from a server, those at the top of
        // a page come last. A client that sends something needs more: what is stuck behind a photo keeps its place.
        .addInterceptor { chain ->
          if (chain.request().body != null) dispatcher.maxRequestsPerHost = dispatcher.maxRequests
          chain.proceed(chain.request())
        }
        .addNetworkInterceptor { chain ->
          // Of a socket that has just closed OkHttp itself takes care.
          runCatching { chain.connection()?.socket()?.sendBufferSize = 64 * 1024 }
          chain.proceed(chain.request())
        }
        .build()
    }`;
    return addLines(project, 'connections', [/loadReactNative\(/, 0], clients, [
      'com.facebook.react.modules.network.OkHttpClientProvider',
      'java.util.concurrent.TimeUnit',
      'okhttp3.Cache',
      'okhttp3.Dispatcher',
    ]);
  });

/**
 * A press on a text field may read views that another thread is just freeing. React Native's repair is there, switched
 * off. `loadReactNative` sets all such switches, and what is set once can be changed by force alone.
 */
const withSafeTextFields: ConfigPlugin = (config) =>
  withMainApplication(config, (project) => {
    const switchOn = `    ReactNativeFeatureFlags.dangerouslyForceOverride(
      object : ReactNativeNewArchitectureFeatureFlagsDefaults() {
        override fun fixFindShadowNodeByTagRaceCondition() = true
      }
    )`;
    return addLines(project, 'text-fields', [/loadReactNative\(/, 1], switchOn, [
      'com.facebook.react.internal.featureflags.ReactNativeFeatureFlags',
      'com.facebook.react.internal.featureflags.ReactNativeNewArchitectureFeatureFlagsDefaults',
    ]);
  });

/**
 * None of the application's languages runs from right to left, but from version 0.88 on React Native mirrors pages where
 * the phone's does. `allowRTL` takes no context there any more.
 */
const withPagesLeftToRight: ConfigPlugin = (config) =>
  withMainApplication(config, (project) => {
    const keepDirection = '    I18nUtil.instance.allowRTL(this, false)';
    return addLines(project, 'direction', [/loadReactNative\(/, 0], keepDirection, [
      'com.facebook.react.modules.i18nmanager.I18nUtil',
    ]);
  });

/** Switches something off that Android does by itself from a version on. */
const withoutInTheme =
  (name: string, targetApi: string): ConfigPlugin =>
  (config) =>
    withAndroidStyles(config, (project) => {
      const parent = AndroidConfig.Styles.getAppThemeGroup();
      AndroidConfig.Styles.assignStylesValue(project.modResults, {
        add: true,
        parent,
        name,
        value: 'false',
        targetApi,
      });
      return project;
    });

/** Since 15, Android breaks lines by the ink of letters, not by their advance: words got lost (react-native#53286). */
const withLinesAsMeasured = withoutInTheme('android:useBoundsForWidth', '35');

/** Some phones, dark themselves, darken parts of light pages. */
const withLightPages = withoutInTheme('android:forceDarkAllowed', '29');

/** Sizes are read once, for an upright window: folding phones and tablets give the application one of its own. */
const withUprightWindow: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    // None of these needs a new activity: texts pay no heed to the font settings, and a keyboard that connects
    // changes `navigation`.
    const changes = `${activity.$['android:configChanges']}|fontScale|fontWeightAdjustment|navigation`;
    activity.$['android:configChanges'] = [...new Set(changes.split('|'))].join('|');
    activity.$['android:resizeableActivity'] = 'false';
    activity.$['android:minAspectRatio'] = '1.6';
    // Without this property, Android 16 ignores both attributes on large screens.
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
    Object.assign(activity, { property: [{ $: { 'android:name': name, 'android:value': 'true' } }] });
    return project;
  });

/** From the permission the store concludes that a phone needs a camera. A photo from the library does as well. */
const withOptionalCamera: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const features = ['android.hardware.camera', 'android.hardware.camera.autofocus'];
    project.modResults.manifest['uses-feature'] = features.map((name) => ({
      $: { 'android:name': name, 'android:required': 'false' },
    }));
    return project;
  });

/**
 * Later versions encipher who is signed in with a key that no backup holds (firebase-android-sdk#7111): on a new phone
 * nobody would be signed in, and a garden without an account would be lost.
 */
const withAccountsInBackups: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (project) => {
    const version = 'com.google.firebase:firebase-auth:23.2.0';
    const force = `configurations.configureEach { resolutionStrategy.force '${version}' }`;
    return addLines(project, 'auth-version', [/^dependencies/, 0], force);
  });

/** React Native bundles anew only when a script has changed, not for settings or pictures in it (expo#49630). */
const withFreshBundle: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (project) => {
    const bundling = 'tasks.matching { it.name ==~ /createBundle.+JsAndAssets/ }';
    const always = `${bundling}.configureEach { outputs.upToDateWhen { false } }`;
    return addLines(project, 'fresh-bundle', [/^dependencies/, 0], always);
  });

/** What Expo's template allows is too little to build a release with this many libraries. */
const withMemoryToBuild: ConfigPlugin = (config) =>
  withGradleProperties(config, (project) => {
    const memory = '-Xmx4096m -XX:MaxMetaspaceSize=1536m';
    AndroidConfig.BuildProperties.updateAndroidBuildProperty(
      project.modResults,
      'org.gradle.jvmargs',
      memory,
    );
    return project;
  });

// One file for all that the application needs beyond Expo's template: Expo reads no TypeScript that a plugin imports.
export default ((config) =>
  withPlugins(config, [
    withNewestIntent,
    withSplashThatEnds,
    withLivingConnections,
    withSafeTextFields,
    withPagesLeftToRight,
    withLinesAsMeasured,
    withLightPages,
    withUprightWindow,
    withOptionalCamera,
    withAccountsInBackups,
    withFreshBundle,
    withMemoryToBuild,
  ])) satisfies ConfigPlugin;
