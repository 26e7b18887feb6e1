using RiveraDazo.Kits;
using TinyStaticData;
using vusk;

namespace ZirovUdaravuriru;

/// <summary>A heap of things: three alike in the bar vanish, and what the cards show has to be collected in time.</summary>
public class ZirovUdaravuriruEnter : GameEntry<ZirovUdaravuriruEnter>, IFTinyNet
{
    const string Levels = "riveradazo/zirovudaravuriru/prefab/levelcomponents/";

    /// <summary>Of the sounds that are played by number.</summary>
    public static float effectVolume = 1;

    /// <summary>What the level may ask for, by name.</summary>
    Dictionary<string, Action> btnLables = new();

    protected override string template => Levels + "games.prefab";
    protected override float played => level != null ? level.played : 0;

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
        btnLables = new(Commands()) { ["Finish"] = Finish };
        gameObj.GetComponent<ZirovUdaravuriruLevelEnter>().Init(levelId, btnLables, loader, heap, () => state = GAME_STATE.PLAYING);
        Persist(gameObj);
        LoadTexts("zirovudaravuriru", () =>
        {
            Log.Warning("27800001******" + TinyLang.Get(27800001));
            level.NameProps(27800002);
        });
    }

    protected override bool pauseStopsTime => true;

    public override void Fail()
    {
        if (level != null) level.gameFlag = false;
        base.Fail();
    }

    public void Finish()
    {
        if (level != null) level.gameFlag = false;
        Log.Info("Finish");
        End(true);
    }
}
