namespace vusk;

/// <summary>A mini-game that keeps something between its openings.</summary>
[ScriptDoor(typeof(Ostrel.Script.MiniGames))]
public interface IFTinyNet
{
    /// <summary>Comes before <see cref="IFGame.Open"/>.</summary>
    /// <param name="setter">Stores a text under a key; the answer "0" says that it did.</param>
    /// <param name="getter">Answers with the text under a key; empty when there is none.</param>
    void SetupNetAPI(Action<string, string, Action<string>> setter, Action<string, Action<string>> getter);
}
