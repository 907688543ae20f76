package com.tidera.app;

import android.app.Activity;
import android.content.ActivityNotFoundException;
import android.content.Intent;
import android.net.Uri;
import android.os.Bundle;

/** Android starts it when the member asks what becomes of their health data. It opens the policy's page and is gone. */
public class PrivacyPolicyActivity extends Activity {
  @Override
  protected void onCreate(Bundle savedInstanceState) {
    super.onCreate(savedInstanceState);
    try {
      startActivity(new Intent(Intent.ACTION_VIEW, Uri.parse(getString(R.string.privacy_policy_url))));
    } catch (ActivityNotFoundException noBrowser) {
      // The member stays in the permission window.
    }
    finish();
  }
}
