using System.Runtime.CompilerServices;
using vusk;

namespace Ostrel.Script;

/// <summary>
/// The door through which the client calls its mini-games, so that each runs in a play scope of its own. Calls that scripts
/// make on a game come through here by themselves.
/// </summary>
public static class MiniGames
{
    // A game that nobody holds any more goes, with what is known of it.
    static readonly ConditionalWeakTable<object, HostedGame> games = new();
    static Host host;

    /// <summary>Opened last and not closed since, or none.</summary>
    public static IFGame current { get; private set; }

    /// <summary>Whether it has told how its run ended.</summary>
    public static bool isDecided => current is not null && Of(current).isDecided;

    /// <summary>Whether its run is won, also while it still shows that and has told nothing. Not all games know.</summary>
    public static bool isWon => current is not null && Of(current).isWon;

    /// <summary>What the level is called in the player's language. Scripts set it before they open a game.</summary>
    public static string levelName { get; set; } = "";

    /// <returns>Whether the back key has closed something in the open game, so that the player stays there.</returns>
    public static bool GoBack()
    {
        bool stays = false;
        // What was opened last lies on top; after the result the client's card covers it all.
        if (current is not null && !isDecided) Of(current).Run(() => stays = (current as IGoesBack ?? Objects.FindObjects<IGoesBack>().LastOrDefault())?.GoBack() == true);
        return stays;
    }

    public static void Open(IFGame game, int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        current = game;
        Input.KeepFromGames();
        Of(game).Open(levelId, loader, messager);
    }

    public static GAME_STATE State(IFGame game)
    {
        GAME_STATE state = default;
        Of(game).Run(() => state = game.State());
        return state;
    }

    public static void Reset(IFGame game)
    {
        // Its own button may have asked for this.
        Input.KeepFromGames();
        Of(game).Reset();
    }

    public static void Pause(IFGame game) => Of(game).Run(game.Pause);
    public static void Resume(IFGame game) => Of(game).Run(game.Resume);
    public static void Fail(IFGame game) => Of(game).Run(game.Fail);

    public static void Close(IFGame game)
    {
        if (current == game) current = null;
        Of(game).Close();
    }

    /// <summary>For a game that has not said "Close" in good time: the client hears it all the same, and nothing of the game stays.</summary>
    public static void Drop(IFGame game) { if (Of(game) is { isOpen: true } hosted) hosted.Drop(); }

    public static void SetupNetAPI(IFTinyNet game, Action<string, string, Action<string>> setter, Action<string, Action<string>> getter) =>
        Of(game).SetupNetAPI(setter, getter);

    static HostedGame Of(object game)
    {
        // Scopes end with their host.
        if (host != Host.current) games.Clear();
        host = Host.current;
        return games.GetValue(game, game => new HostedGame(game));
    }
}
