/*
 * Passes wins, losses and clicks on to the actions given to Init, which are looked up by name.
 */
namespace BasketBallMachine;

/// <summary>The way from the game's objects to its entry.</summary>
public class LevelEnter : Component
{
    Dictionary<string, Action> events;

    public void Init(int levelId, Dictionary<string, Action> events)
    {
        this.events = events;
        LevelController.Instance.CurrentLevelNum = levelId;
    }

    /// <summary>
    /// Silent before Init. Once the entry's state is FINISH, only calls with always get through, so
    /// a click can still reset or close. A name that the dictionary lacks throws.
    /// </summary>
    void Tell(string name, bool always = false) { if (events is not null && (always || !isGameOver())) events[name](); }

    public void OnWin() => Tell("Success");

    public void OnFail()
    {
        Log.Info(1);
        Tell("Fail");
    }

    public void OnReset() => Tell("Reset");
    public void OnClickRestBtn() => Tell("Reset", true);
    public void OnClose() => Tell("Close", true);

    public bool isGameOver() => BasketBallMachine.Instance.State() == vusk.GAME_STATE.FINISH;
}
