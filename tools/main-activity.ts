import {
  AndroidConfig,
  CodeGenerator,
  type ConfigPlugin,
  withAndroidManifest,
  withMainActivity,
} from 'expo/config-plugins';

/**
 * An activity that Android makes anew is handed the intent of its very first start, and then the newest, before
 * JavaScript can hear of it. Only the newest tells what was chosen now: an action at the icon, or a link.
 */
const withNewestIntent: ConfigPlugin = (config) =>
  withMainActivity(config, (project) => {
    const write = (tag: string, anchor: RegExp, offset: number, newSrc: string) => {
      const src = project.modResults.contents;
      const merged = CodeGenerator.mergeContents({ src, newSrc, tag, anchor, offset, comment: '//' });
      project.modResults.contents = merged.contents;
    };
    write('intent-imports', /^import/, 0, IMPORTS);
    write('first-intent', /super\.onCreate/, 0, FORGET_FIRST_INTENT);
    write('newest-intent', /^class MainActivity/, 1, KEEP_NEWEST_INTENT);
    return project;
  });

const IMPORTS = `import android.content.Intent
import expo.modules.quickactions.ExpoQuickActionsModule
import expo.modules.quickactions.QuickActionsSingleton`;

const FORGET_FIRST_INTENT = '    if (savedInstanceState != null) intent = Intent(Intent.ACTION_MAIN)';

const KEEP_NEWEST_INTENT = `  override fun onNewIntent(intent: Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
    QuickActionsSingleton.launchAction = ExpoQuickActionsModule.convertShortcutIntent(intent)
  }
`;

/** Sizes are read once, for an upright window: folding phones and tablets give the application one of its own. */
const withUprightWindow: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    // Texts pay no heed to these settings, so that a change of them needs no new activity.
    const changes = `${activity.$['android:configChanges']}|fontScale|fontWeightAdjustment`;
    activity.$['android:configChanges'] = [...new Set(changes.split('|'))].join('|');
    activity.$['android:resizeableActivity'] = 'false';
    activity.$['android:minAspectRatio'] = '1.6';
    // Without it, Android 16 ignores all of this on large screens.
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
    Object.assign(activity, { property: [{ $: { 'android:name': name, 'android:value': 'true' } }] });
    return project;
  });

export default ((config) => withUprightWindow(withNewestIntent(config))) satisfies ConfigPlugin;
