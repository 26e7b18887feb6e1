namespace RuduvOdururoEnter;

/// <summary>On the game's root: tells the screens which level the client wants.</summary>
public class RuduvOdururoLevelEnter : Component
{
    public void Init(int levelId, Dictionary<string, Action> table)
    {
        UIManager screens = UIManager.Instance;
        screens.LVid = levelId;
        (screens.closeCb, screens.resetCb) = (table["Close"], table["Reset"]);
    }
}
