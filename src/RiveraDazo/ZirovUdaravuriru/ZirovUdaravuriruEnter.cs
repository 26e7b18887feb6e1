using RiveraDazo.Kits;
using TinyStaticData;
using vusk;

namespace ZirovUdaravuriru;

/// <summary>A heap of things: three alike in the bar vanish, and what the cards show has to be collected in time.</summary>
public class ZirovUdaravuriruEnter : GameEntry<ZirovUdaravuriruEnter>, IFTinyNet
{
    const string Levels = "riveradazo/zirovudaravuriru/prefab/levelcomponents/";

    /// <summary>Of the sounds that are played by number.</summary>
    public static float effectVolume;

    /// <summary>What the level may ask for, by name.</summary>
    Dictionary<string, Action> btnLables = new();
    Action<string, string, Action<string>> NetSetter;
    Action<string, Action<string>> NetGetter;

    /// <summary>The key of what the game could store.</summary>
    public string gameType = "25";

    protected override string template => Levels + "games.prefab";

    static ZirovUdaravuriruLevelEnter level => ZirovUdaravuriruLevelEnter.Ins;

    protected override void Begin()
    {
        gameObj.transform.localPosition = Vector3.zero;
        if (levelId < 1 || levelId > GameData.levelList.Length) RefuseLevel();
        // The first heap is laid out by hand.
        else if (levelId == 1) loader(Levels + "level1.prefab", heap => Begin((GameObject)heap));
        else Begin(null);
    }

    void Begin(GameObject heap)
    {
        btnLables = new()
        {
            ["Open"] = () => Open(levelId, loader, messager), ["State"] = () => Log.Info(state), ["Reset"] = Reset, ["Pause"] = Pause,
            ["Fail"] = Fail, ["Suspend"] = Suspend, ["Finish"] = Finish, ["Close"] = Close,
        };
        gameObj.GetComponent<ZirovUdaravuriruLevelEnter>().Init(levelId, btnLables, loader, heap, () => state = GAME_STATE.PLAYING);
        Persist(gameObj);
        TinyLang.Init();
        loader(TinyLang.GetAbPath("zirovudaravuriru"), asset =>
        {
            if (asset is not TextAsset texts) return;
            TinyLang.ParserLangText(texts.text);
            Log.Warning("27800001******" + TinyLang.Get(27800001));
        });
    }

    public override void Reset()
    {
        Enter(GAME_STATE.PLAYING, "Reset");
        if (btnLables.TryGetValue("Open", out Action open)) open();
    }

    public override void Pause()
    {
        base.Pause();
        Clock.timeScale = 0;
    }

    public override void Resume()
    {
        base.Resume();
        Clock.timeScale = 1;
    }

    public void Finish() => Finish(true, 51, "Finish");

    protected override void Finish(bool won, int value, string logged)
    {
        if (level != null) level.gameFlag = false;
        base.Finish(won, value, logged);
    }

    public void SetupNetAPI(Action<string, string, Action<string>> setter, Action<string, Action<string>> getter) => (NetSetter, NetGetter) = (setter, getter);
}
