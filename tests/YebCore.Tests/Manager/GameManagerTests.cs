/*
 * Checks that GameManager starts the app and passes pause, focus and quit on to the SDK centres.
 * Each centre gets a Service that writes its name and the flag into the static list told, and Told
 * returns that list as one line and empties it. The centres are singletons that outlast a test, so
 * they are filled in the constructor and destroyed in Dispose.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Const;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

namespace YebCore.Tests.Manager;

public class GameManagerTests : AppTest
{
    static readonly List<string> told = new();

    class Service(string name) : ISDK
    {
        public override void Clear() { }
        public override void OnEnter() => told.Add(name);
        public override void OnApplicationPause(bool pause) => told.Add(name + pause);
        public override void OnApplicationFocus(bool focus) => told.Add(name + focus);
        public override void OnApplicationQuit() => told.Add(name);
    }

    public GameManagerTests()
    {
        told.Clear();
        // The services are added in the reverse of the order in which they are told later, so that
        // order comes from GameManager and not from here.
        ShareCenter.Instance.AddSDK(new Service("share"));
        ADCenter.Instance.AddSDK(new Service("adverts"));
        AccountCenter.Instance.AddSDK(new Service("account"));
    }

    public override void Dispose()
    {
        ShareCenter.Instance.Destroy();
        ADCenter.Instance.Destroy();
        AccountCenter.Instance.Destroy();
        base.Dispose();
    }

    static string Told()
    {
        string all = string.Join(" ", told);
        told.Clear();
        return all;
    }

    [Fact]
    public void The_start_ends_with_the_centres_and_leaves_errors_to_be_heard()
    {
        GameManager.Instance.Init("Quiz", 30, 720, 1280, () => told.Add("app " + UrlManager.Instance.GetSource()), true);
        // The app's own callback runs first and the share centre is entered after it. The other
        // two centres are not entered during Init.
        Assert.Equal("app 0 share", Told());
        Assert.Equal(("Quiz", 30, 720, 1280), (GameManager.GameName, GameManager.GameFrameRate, GameManager.designWidth, GameManager.designHeight));
        // With true as the last argument of Init a warning is held back, while the error after it
        // still gets through.
        Log.Warning("a lot is said");
        Log.Error("something broke");
        Assert.Empty(warnings);
        Expect("something broke");
    }

    [Fact]
    public void What_happens_to_the_client_reaches_the_centres_and_then_the_app()
    {
        StartApp();
        // Throws away what the start itself recorded.
        Told();
        void Hear(bool paused) => told.Add("app" + paused);
        EventManager.Instance.AddListener<bool>(EventConst.APPLICATION_PAUSE, Hear);
        GameManager.Instance.OnApplicationPause(true);
        // The account centre hears first, then adverts and share, and listeners of the event
        // manager come last.
        Assert.Equal("accountTrue advertsTrue shareTrue appTrue", Told());
        // The event manager is shared, so the listener is taken off again before the test ends.
        EventManager.Instance.RemoveListener<bool>(EventConst.APPLICATION_PAUSE, Hear);
        GameManager.Instance.OnApplicationFocus(false);
        Assert.Equal("accountFalse advertsFalse shareFalse", Told());
        GameManager.Instance.OnApplicationQuit();
        Assert.Equal("account adverts share", Told());
    }
}
