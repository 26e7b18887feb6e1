/*
 * Opens a web view over the screen at once, and again whenever the button is pressed, always
 * through Open and on the same WebView.
 */
using Ostrel.Script;

namespace Gallery;

/// <summary>A web page over the game, as scripts open one.</summary>
public sealed class WebPageScreen : Demo
{
    public override void Start()
    {
        var sheet = new Sheet();
        Sheet.Text(sheet.canvas, "A web page 网页", 60, "ink", 0, 820, 980, 80).style = FontStyle.Bold;
        var view = gameObject.AddComponent<WebView>();
        view.SetMargin(300, 90, 600, 90);
        sheet.Button(sheet.canvas, "sky", "home", "Open a page", 0, -700, 700, 150).onClick.AddListener(() => Open(view));
        Open(view);
    }

    static void Open(WebView view)
    {
        // Runs before each Load, also when a page has been opened before.
        view.Create("web page");
        view.Load("https://example.org/news", true);
    }
}
