using RiveraDazo.Kits;
using vusk;

namespace BasketBallMachine;

/// <summary>Balls are flicked into a hoop until the target is reached or the time is up.</summary>
public class BasketBallMachine : GameEntry<BasketBallMachine>, IFTinyNet
{
    /// <summary>Of every sound of the game.</summary>
    public static float bgmVolume = 1;

    public GameDataDemo originData;

    /// <summary>Told after a throw that fell short, which is how short flicks end.</summary>
    public string higher = "";

    /// <summary>On the sheet after a loss, and the seconds that were left after a win.</summary>
    public string timeUp = "", left = "{0}";

    /// <summary>On a star that was missed: the seconds that it asks for.</summary>
    public string needed = "{0}";

    /// <summary>What is counted, and how a ball went in: without touching rim or board, or off them.</summary>
    public string points = "", clean = "", bounced = "";

    protected override string template => "riveradazo/basketballmachine/prefab/levelcomponents/gameroot.prefab";
    protected override float played => TimeManager.Instance.played;
    static int ballLayer => LayerMask.NameToLayer("L12");

    protected override void Begin()
    {
        if (!LevelController.Instance.Has(levelId))
        {
            RefuseLevel();
            return;
        }
        LevelController.Instance.InstantiateTargetLevel(levelId);
        gameObj.GetComponent<LevelEnter>().Init(levelId, new(Commands()) { ["Success"] = Success });
        state = GAME_STATE.PLAYING;
        Persist(gameObj);
    }

    public override void Reset()
    {
        base.Reset();
        // Also while the game is still loading; a level that was refused stays lost.
        if (state == GAME_STATE.LOADING) state = GAME_STATE.PLAYING;
    }

    public void Success()
    {
        Log.Info("Success");
        End(true);
    }

    public override void Close()
    {
        Physics.SetLayersTouch(ballLayer, ballLayer, true);
        base.Close();
    }
}
