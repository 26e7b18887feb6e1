namespace vusk;

/// <summary>
/// What every mini-game offers to the client. Scripts call it, through <see cref="Ostrel.Script.MiniGames"/>, and a script
/// table with functions of these names is a game too.
/// </summary>
[ScriptDoor(typeof(Ostrel.Script.MiniGames))]
public interface IFGame
{
    /// <param name="levelId">From 1.</param>
    /// <param name="loader">Fetches an asset by its path; missing ones come as null. It may answer within the call.</param>
    /// <param name="messager">
    /// Takes "Finish" with a list whose first truth value says whether the player won, and "Close" without a list.
    /// </param>
    void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager);
    GAME_STATE State();
    void Reset();
    void Pause();
    void Resume();

    /// <summary>The player gives up: the game reports its loss.</summary>
    void Fail();
    void Close();
}
