using Pellmark.Comp;

namespace BrickRunnerEnter;

/// <summary>Knows the screen and the client, and keeps the record when the player looks elsewhere.</summary>
public class App : MonoSingleton<App>
{
    /// <summary>Width to height: below the first a screen is long, below the second very long.</summary>
    const float Long = 0.562f;
    const double VeryLong = 0.47;

    public bool isShowRedPacket = true, isShowMerge = true, longScreen = true, longLongScreen;
    public float _width, _height, d;
    public Rectangle top;
    public Action closeCb, resetCb;

    public static bool IsShowRedPacket() => instance.isShowRedPacket;

    public override void Start()
    {
        longLongScreen = false;
        (_width, _height) = (Screen.width, Screen.height);
        d = _width / _height;
        if (d >= Long) longScreen = false;
        else if (d < VeryLong)
        {
            longLongScreen = true;
            if (top != null) top.anchoredPosition = new Vector2(0, -75);
        }
    }

    public void OnClose()
    {
        Singletons.Clear();
        closeCb?.Invoke();
    }

    public void OnReset()
    {
        Log.Error("重置游戏");
        Singletons.Clear();
        resetCb?.Invoke();
    }

    public override void OnApplicationFocus(bool focused)
    {
        if (focused) return;
        if (AirportManager.Instance != null) AirportManager.Instance.SaveAirInfo();
        else AppData.instance.SaveData();
    }

    public override void OnApplicationQuit() => AppData.instance.SaveData();
}
