package co.tavlo.app;

import android.content.Intent;
import android.os.Bundle;
import android.webkit.WebSettings;
import androidx.activity.EdgeToEdge;
import com.getcapacitor.BridgeActivity;

public class MainActivity extends BridgeActivity {

    @Override
    protected void onCreate(Bundle savedInstanceState) {
        // The link that once started the application comes again when the system brings it back, from the state
        // that it has saved or from the list of open applications. A new link comes by onNewIntent.
        boolean isFromHistory = (getIntent().getFlags() & Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0;
        if (savedInstanceState != null || isFromHistory) getIntent().setData(null);
        super.onCreate(savedInstanceState);
        EdgeToEdge.enable(this);
        followTextSize();
    }

    /**
     * Left alone, the web view enlarges only the text, after the page has been laid out. A larger default size
     * lets the page grow with it. The system starts the activity anew when the customer changes the text size.
     */
    private void followTextSize() {
        if (bridge == null) return; // without a web view
        WebSettings settings = bridge.getWebView().getSettings();
        settings.setTextZoom(100);
        settings.setDefaultFontSize(Math.round(16 * getResources().getConfiguration().fontScale));
    }
}
