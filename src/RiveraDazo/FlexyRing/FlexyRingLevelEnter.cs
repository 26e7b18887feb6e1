namespace FlexyRing;

/// <summary>Tells the game what the level and its buttons ask for.</summary>
public class FlexyRingLevelEnter : Component
{
    /// <summary>Builds the rings of the open level.</summary>
    public AddRingC autoAddRing;

    Dictionary<string, Action> events;

    public void Init(int levelId, Dictionary<string, Action> btnNames)
    {
        Log.Info("-->游戏加载成功-");
        events = btnNames;
    }

    public void OnClickRestBtn() => Tell("Reset");
    public void OnReset() => Tell("Reset");
    public void OnWin() => Tell("Success");
    public void OnFail() => Tell("Fail");
    public void OnClose() => Tell("Close");

    void Tell(string action) => events?[action]();
}
