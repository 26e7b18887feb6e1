/*
 * Gives scripts a web page by way of a WebPage component on webViewGo. Create makes it and
 * connects its events to the On methods here; before that, margins, reference and handlers are
 * only remembered. Load hands over the address, ShowView brings the page up, and OnPageFinished
 * runs the script's handler once. Destroy takes the whole object away, after which Create can
 * start again.
 */
using Ostrel.Sdk;

namespace Ostrel.Script;

/// <summary>Shows web pages over the game.</summary>
[ScriptSlots]
public class WebView : Component
{
    public GameObject webViewGo;

    /// <summary>Pixels between the page and the edges of the screen.</summary>
    public int m_aTop = 50, m_aLeft = 50, m_aBottom = 150, m_aRight = 50;

    /// <summary>Whether the player may close the page.</summary>
    public bool shouldClose = true;

    /// <summary>Called once, when a page has come.</summary>
    public ScriptFunction loadComCB;

    public Rectangle referenceRectTransform;

    /// <summary>
    /// Looked up anew each time, because WebPage removes itself when the player closes it. Null
    /// then, and before Create.
    /// </summary>
    WebPage page => webViewGo != null && webViewGo.TryGetComponent(out WebPage found) ? found : null;

    public void Create(string name)
    {
        // After the player has closed a page this object is still there, so it is used again and
        // only the component is made anew.
        if (webViewGo == null) webViewGo = new GameObject(name);
        if (page != null) return;
        var made = webViewGo.AddComponent<WebPage>();
        (made.shouldClose, made.pageFinished, made.pageFailed, made.turned) = (OnWebViewShouldClose, OnPageFinished, OnPageErrorReceived, OnOrientationChanged);
        // Places the page at once; otherwise it would have no size until the screen next changes.
        OnOrientationChanged(made, Screen.orientation);
    }

    public void SetMargin(int aTop, int aLeft, int aBottom, int aRight)
    {
        (m_aTop, m_aLeft, m_aBottom, m_aRight) = (aTop, aLeft, aBottom, aRight);
        if (page != null) SetFrame(page, Screen.orientation);
    }

    public void SetFrame(WebPage webView, ScreenOrientation orientation) =>
        webView.frame = new Rect(m_aLeft, m_aTop, Screen.width - m_aLeft - m_aRight, Screen.height - m_aTop - m_aBottom);

    /// <summary>
    /// WebPage prefers the reference to its frame while one is set. Null makes it go back to the
    /// frame.
    /// </summary>
    public void SetFrame(WebPage webView, ScreenOrientation orientation, Rectangle rect) => webView.reference = rect;

    public void SetRectTransform(Rectangle rect)
    {
        referenceRectTransform = rect;
        if (page != null) SetFrame(page, Screen.orientation, rect);
    }

    /// <summary>
    /// Asked each time the player presses Close, so it also works on a page that is already open.
    /// </summary>
    public void SetShouldClose(bool b) => shouldClose = b;
    public void SetLoadCompleteHandler(ScriptFunction callback) => loadComCB = callback;

    public void ShowView()
    {
        if (page != null) page.Show();
    }

    public void Load(string url, bool showOnload)
    {
        if (page == null) return;
        // Comes before showing: a hidden page only notes the address, and Show then opens it in
        // the browser. Without showOnload the handler still runs, though no browser has opened
        // yet.
        page.Load(url);
        if (showOnload) ShowView();
    }

    public void Destroy()
    {
        // Dropped first, so no script is called for a page that is going away.
        loadComCB = null;
        if (webViewGo == null) return;
        try
        {
            if (page != null) page.Hide();
            else Log.Warning("WebView Destroy: no web view was found");
            Objects.Destroy(webViewGo);
            webViewGo = null;
            Log.Warning("WebView Destroy: the view is gone");
        }
        catch (Exception e) { Log.Warning("WebView Destroy: " + e.Message); }
    }

    public bool OnWebViewShouldClose(WebPage webView) => shouldClose;

    public void OnPageFinished(WebPage webView, int statusCode, string url)
    {
        // Forgotten first: the script may set another one while it runs.
        ScriptFunction callback = loadComCB;
        loadComCB = null;
        // The handler is good for one page: it is released after running, even when the script
        // throws.
        if (callback is null) return;
        try { callback.Run(); }
        finally { callback.Dispose(); }
    }

    public void OnPageErrorReceived(WebPage webView, int errorCode, string errorMessage) =>
        Log.Info("WebView Something wrong in webview loading: " + errorMessage + ",errorCode:" + errorCode);

    /// <summary>
    /// Create calls this too, and WebPage does whenever the screen changes its size, since the
    /// frame is made from that size. On 1920 by 1080 the default margins give a frame at 50, 50 of
    /// 1820 by 880.
    /// </summary>
    public void OnOrientationChanged(WebPage webView, ScreenOrientation orientation)
    {
        if (referenceRectTransform == null) SetFrame(webView, orientation);
        else SetFrame(webView, orientation, referenceRectTransform);
    }
}
