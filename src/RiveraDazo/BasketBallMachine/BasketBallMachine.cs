using RiveraDazo.Kits;
using vusk;

namespace BasketBallMachine;

/// <summary>Balls are flicked into a hoop until the target is reached or the time is up.</summary>
public class BasketBallMachine : GameEntry<BasketBallMachine>, IFTinyNet
{
    /// <summary>Of every sound of the game.</summary>
    public static float bgmVolume = 1;

    Action<string, string, Action<string>> NetSetter;
    Action<string, Action<string>> NetGetter;

    /// <summary>The key of what the game could store.</summary>
    public string gameType = "25";
    public GameDataDemo originData;

    protected override string template => "riveradazo/basketballmachine/prefab/levelcomponents/gameroot.prefab";
    static int ballLayer => LayerMask.NameToLayer("L12");

    protected override void Begin()
    {
        if (!LevelController.Instance.Has(levelId))
        {
            RefuseLevel();
            return;
        }
        gameObj.GetComponent<LevelEnter>().Init(levelId, new Dictionary<string, Action>
        {
            ["Open"] = () => Open(levelId, loader, messager), ["State"] = () => Log.Info(state), ["Reset"] = Reset, ["Pause"] = Pause,
            ["Fail"] = Fail, ["Success"] = Success, ["Suspend"] = Suspend, ["Close"] = Close,
        });
        LevelController.Instance.InstantiateTargetLevel(levelId);
        state = GAME_STATE.PLAYING;
        Persist(gameObj);
    }

    public override void Reset()
    {
        Open(levelId, loader, messager);
        Enter(GAME_STATE.PLAYING, "Reset");
    }

    public void Success() => Finish(true, 51, "Success");

    protected override void Finish(bool won, int value, string logged)
    {
        if (state != GAME_STATE.FINISH) base.Finish(won, value, logged);
    }

    public override void Close()
    {
        Physics.SetLayersTouch(ballLayer, ballLayer, true);
        base.Close();
    }

    public void SetupNetAPI(Action<string, string, Action<string>> setter, Action<string, Action<string>> getter) => (NetSetter, NetGetter) = (setter, getter);
}
