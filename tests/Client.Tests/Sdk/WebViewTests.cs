using Ostrel.Script;

namespace Ostrel.Sdk.Tests;

public class WebViewTests : SdkTest
{
    readonly WebView view = new GameObject("web").AddComponent<WebView>();

    WebPage page => view.webViewGo.GetComponent<WebPage>();

    [Fact]
    public void A_page_keeps_its_margins_or_follows_a_rectangle()
    {
        Screen.SetResolution(1920, 1080);
        view.Load("https://example.org", true);
        view.Create("page");
        view.SetMargin(50, 50, 150, 50);
        Assert.Equal(new Rect(50, 50, 1820, 880), page.frame);
        Screen.SetResolution(1000, 800);
        Assert.Equal(new Rect(50, 50, 900, 600), page.frame);
    }

    [Fact]
    public void Scripts_hear_of_the_first_page_and_decide_about_closing()
    {
        using var scripts = new ScriptRuntime();
        view.Create("page");
        view.SetLoadCompleteHandler((ScriptFunction)scripts.Run("count = 0  return function() count = count + 1 end")[0]);
        for (int i = 0; i < 2; i++)
        {
            view.Load("https://example.org", true);
            host.Step(2);
        }
        Assert.Equal(1.0, scripts.Run("return count")[0]);
        Assert.True(page.isShown);

        Button close = page.GetComponentsInChildren<Button>()[1];
        view.SetShouldClose(false);
        close.onClick.Invoke();
        Assert.True(page.isShown);
        view.SetShouldClose(true);
        close.onClick.Invoke();
        host.Step();
        Assert.True(page == null);
        view.Destroy();
        view.Destroy();
        Assert.True(view.webViewGo == null);
    }

    [Fact]
    public void Only_web_addresses_are_opened()
    {
        view.Create("page");
        view.Load("file:///bin/sh", true);
        Expect("Only http, https and mailto");
        var link = new GameObject("link").AddComponent<OpenURL>();
        link.websiteAddress = "calculator:run";
        link.OpenURLOnClick();
        Expect("Only http, https and mailto addresses can be opened, not 'calculator:run'");
        sdk.OpenUrl("/bin/sh");
        Expect("Only http, https and mailto addresses can be opened, not '/bin/sh'");
    }
}
