namespace RuduvOdururoEnter;

/// <summary>Knows the shape of the screen, and keeps the record when the player looks elsewhere.</summary>
public class App : MonoSingleton<App>
{
    /// <summary>Width to height: below the first a screen is long, below the second very long.</summary>
    const float Long = 0.562f, VeryLong = 0.48f;

    /// <summary>Seconds of absence that count at most.</summary>
    const ulong LongestSwitch = 1800;

    public bool invincible;
    public GameObject runDlg;

    /// <summary>0 short, 1 long, 2 very long.</summary>
    public int longScreen;
    public float _width, _height, _width2, _height2;
    float d;

    public static void Initialize() { }

    public override void Start()
    {
        (_width, _height) = (Screen.width, Screen.height);
        d = _width / _height;
        longScreen = d >= Long ? 0 : d >= VeryLong ? 1 : 2;
        Log.Info(longScreen == 0 ? "短屏..." : longScreen == 1 ? "长屏..." : "超长屏...");
        Rect root = ((Rectangle)UIManager.Instance.transform).rect;
        (_width2, _height2) = (root.width, root.height);
    }

    public override void OnApplicationFocus(bool focused)
    {
        AppData data = AppData.Instance;
        if (focused)
        {
            data.endSwitchTime = Utils.now;
            // A clock that was put back counts as no time away.
            data.switchTime = data.endSwitchTime > data.beginSwitchTime ? Math.Min(data.endSwitchTime - data.beginSwitchTime, LongestSwitch) : 0;
        }
        else
        {
            data.beginSwitchTime = Utils.now;
            data.Keep();
        }
    }

    public override void OnApplicationQuit() => AppData.Instance.Keep();
}
