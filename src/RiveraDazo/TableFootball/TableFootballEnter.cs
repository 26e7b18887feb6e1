using vusk;

namespace RiveraDazo.TableFootball;

/// <summary>Table football: pull a footballer's head back, aim, and let go.</summary>
public class TableFootballEnter : Singleton<TableFootballEnter>, IFGame, IFTinyNet
{
    public const string GamePath = "riveradazo/tablefootball/prefab/game.prefab";

    static TableFootballEnter instance;

    /// <summary>Of every sound of the game.</summary>
    public static float effectVolume = 1;

    public TableFootballGame game;
    public Action<string, object[]> messager;

    /// <summary>The client's ambient light; what is set for play; and what <see cref="Close"/> gives back.</summary>
    public Color Colors, colorins, mincolors;
    public GAME_STATE state;
    public float factor;

    /// <summary>What the card after a lost match shows: the player's goals, and how many would have won.</summary>
    public int reached, goal;

    /// <summary>What banners and kick-off say, in the client's language.</summary>
    public string halfTime = "", secondHalf = "", victory = "", defeat = "", draw = "", aim = "";

    /// <summary>The one that owns the running game.</summary>
    public new static TableFootballEnter Instance => instance ??= new TableFootballEnter();

    public void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        // A game that is still open has changed the light already.
        if (game == null) mincolors = Surroundings.ambientLight;
        state = GAME_STATE.LOADING;
        Colors = mincolors;
        factor = 1;
        colorins = new Color(Colors.r, Colors.g, Colors.b, 1);
        Surroundings.ambientLight = colorins;
        if (instance != null && instance != this)
        {
            Log.Error("上一个单例未正确销毁!");
            return;
        }
        instance = this;
        this.messager = messager;
        reached = goal = 0;
        if (game != null)
        {
            // The game loads only another level by itself.
            if (game.TargetLevelID == levelId) Reset();
            game.TargetLevelID = levelId;
            return;
        }
        loader(GamePath, template =>
        {
            if (template is not GameObject found)
            {
                Log.Error(GamePath + " is missing");
                return;
            }
            game = Copy(found).GetComponent<TableFootballGame>();
            game.TargetLevelID = levelId;
            state = GAME_STATE.PLAYING;
        });
    }

    /// <summary>Also while the client has not heard of it yet.</summary>
    public bool isWon => game != null && game.isWon;

    public GAME_STATE State() => state;

    public void Reset()
    {
        if (!Enter(GAME_STATE.PLAYING)) return;
        reached = goal = 0;
        game.GameReset();
    }

    public void Pause() => Change(GAME_STATE.PAUSE);
    public void Resume() => Change(GAME_STATE.PLAYING);
    public void Suspend() => Change(GAME_STATE.SUSPEND);

    /// <summary>A match that is over stays so until it begins anew. Otherwise it would end once more.</summary>
    void Change(GAME_STATE state)
    {
        if (this.state != GAME_STATE.FINISH) Enter(state);
    }

    public void Win() => Finish(true);
    public void Fail() => Finish(false);

    void Finish(bool won)
    {
        if (game == null || game.State == GAME_STATE.FINISH) return;
        (reached, goal) = game.Progress();
        Enter(GAME_STATE.FINISH);
        messager("Finish", [won, 51]);
    }

    public void Close()
    {
        Surroundings.ambientLight = mincolors;
        if (game != null)
        {
            game.State = GAME_STATE.NONE;
            DestroyNow(game.gameObject);
        }
        state = GAME_STATE.NONE;
        messager("Close", null);
    }

    /// <summary>The game keeps nothing.</summary>
    public void SetupNetAPI(Action<string, string, Action<string>> setter, Action<string, Action<string>> getter) { }

    bool Enter(GAME_STATE state)
    {
        if (game == null) return false;
        game.State = this.state = state;
        return true;
    }
}
