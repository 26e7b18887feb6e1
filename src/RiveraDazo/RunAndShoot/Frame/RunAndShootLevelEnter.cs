namespace RunAndShootEnter;

/// <summary>Stands on top of the game's template and hands the client's wishes to the launch.</summary>
public class RunAndShootLevelEnter : Component
{
    /// <param name="btnNames">What the level may ask of its game, by name.</param>
    public void Init(int levelId, Dictionary<string, Action> btnNames)
    {
        Launch launch = Launch.Instance;
        launch.index = levelId;
        launch.closeCb = btnNames["Close"];
        launch.resetCb = btnNames["Reset"];
        launch.failCb = btnNames["Fail"];
        launch.winCb = btnNames["Finish"];
    }
}
