const { copyFileSync } = require('node:fs');
const { join } = require('node:path');

const {
  AndroidConfig: { Manifest, Paths, Resources, Strings },
  withAndroidManifest,
  withDangerousMod,
  withStringsXml,
} = require('expo/config-plugins');

const FILE = 'PrivacyPolicyActivity.java';
const ACTIVITY = '.PrivacyPolicyActivity';

const named = (name) => [{ $: { 'android:name': name } }];

/** Up to Android 13 Health Connect asks for the policy. */
const activity = {
  $: {
    'android:name': ACTIVITY,
    'android:exported': 'true',
    'android:theme': '@android:style/Theme.NoDisplay',
  },
  'intent-filter': [{ action: named('androidx.health.ACTION_SHOW_PERMISSIONS_RATIONALE') }],
};

/** From Android 14 on the phone itself does, and nobody else may. */
const alias = {
  $: {
    'android:name': 'ViewPermissionUsageActivity',
    'android:exported': 'true',
    'android:permission': 'android.permission.START_VIEW_PERMISSION_USAGE',
    'android:targetActivity': ACTIVITY,
  },
  'intent-filter': [
    {
      action: named('android.intent.action.VIEW_PERMISSION_USAGE'),
      category: named('android.intent.category.HEALTH_PERMISSIONS'),
    },
  ],
};

/** The project may have been written before. */
const put = (items = [], item) => [
  ...items.filter(({ $ }) => $['android:name'] !== item.$['android:name']),
  item,
];

/**
 * Lets "Privacy policy" in the permission window of the phone's health store open the policy's page.
 * It stands in place of the health store package's own plugin, which opens the app there.
 */
module.exports = function withPrivacyPolicy(config, { url }) {
  const withActivities = withAndroidManifest(config, (project) => {
    const application = Manifest.getMainApplicationOrThrow(project.modResults);
    application.activity = put(application.activity, activity);
    application['activity-alias'] = put(application['activity-alias'], alias);
    return project;
  });
  const withAddress = withStringsXml(withActivities, (project) => {
    const address = Resources.buildResourceItem({
      name: 'privacy_policy_url',
      value: url,
      translatable: false,
    });
    project.modResults = Strings.setStringItem([address], project.modResults);
    return project;
  });
  return withDangerousMod(withAddress, [
    'android',
    async (project) => {
      const { path } = await Paths.getMainActivityAsync(project.modRequest.projectRoot);
      copyFileSync(join(__dirname, FILE), join(path, '..', FILE));
      return project;
    },
  ]);
};
