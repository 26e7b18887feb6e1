using vusk;

namespace BuildingBlocks;

/// <summary>Tells the client's side how the round ended, and holds the texts that it gives.</summary>
public class LevelEnter : Component
{
    public Label btnTips, btnStartText, titleText, btnText;

    Dictionary<string, Action> events;

    /// <summary>The client has heard a result.</summary>
    public static bool isGameOver => BuildingBlocksEnter.Instance.State() == GAME_STATE.FINISH;

    public void Init(int levelId, Dictionary<string, Action> events)
    {
        this.events = events;
        LevelController.Instance.CurrentLevelNum = levelId;
    }

    void Tell(string result)
    {
        if (!isGameOver) events[result]();
    }

    public void OnWin() => Tell("Success");
    public void OnFail() => Tell("Fail");
    public void OnReset() => Tell("Reset");
    public void OnClickRestBtn() => events["Reset"]();
    public void OnClose() => events["Close"]();
}
