namespace BrickRunnerEnter;

/// <summary>On the game's root: hands level and client to the parts that ask for them.</summary>
public class BrickRunnerLevelEnter : Component
{
    /// <summary>The first level with a tray. Before it one learns to slide.</summary>
    const int FirstTray = 3;

    public void Init(int levelId, Dictionary<string, Action> btnNames)
    {
        (AppData.instance.lv_Id, AppData.instance.lv_Id_Id) = (levelId, 1);
        (App.instance.closeCb, App.instance.resetCb) = (btnNames["Close"], btnNames["Reset"]);
        App.instance.isShowMerge = levelId >= FirstTray;
    }
}
