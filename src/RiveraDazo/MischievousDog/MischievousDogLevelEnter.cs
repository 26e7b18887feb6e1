namespace MischievousDog;

/// <summary>Takes what the level reports, and the taps on its buttons, to the game.</summary>
public class MischievousDogLevelEnter : Component
{
    Dictionary<string, Action> events;

    public void Init(int levelId, Dictionary<string, Action> events)
    {
        Log.Info("-->游戏加载成功-");
        this.events = events;
    }

    void Call(string name) => events?[name]();

    public void OnWin() => Call("Success");
    public void OnFail() => Call("Fail");
    public void OnReset() => Call("Reset");
    public void OnClickRestBtn() => Call("Reset");
    public void OnClose() => Call("Close");
}
