using RiveraDazo.Kits;
using vusk;

namespace DrawLinesToEscape;

/// <summary>One stroke, and a star flies along it: it cuts animals from their ropes, and the dogs trot home.</summary>
public class DrawLinesToEscapeEnter : GameEntry<DrawLinesToEscapeEnter>, IFTinyNet
{
    const string Folder = "riveradazo/drawlinestoescape/", Table = Folder + "data/levelcoasterdata.csv";
    const int FirstAnimals = 12, LastAnimals = 14;

    /// <summary>From 0 to 1: of the level's music, and of everything else.</summary>
    public static float bgmVolume = 1, effectVolume = 1;

    public static int currentLevelID = 1;

    protected override string template => Folder + "prefab/levelenter_" + levelId + ".prefab";

    protected override object[] Result(bool won) => won ? [true, 100] : [false, 51];

    protected override void Load()
    {
        Log.Info("open");
        currentLevelID = levelId;
        // Dogs run through dogs, but not through cats.
        for (int layer = FirstAnimals; layer <= LastAnimals; layer++) Physics2D.SetLayersTouch(layer, layer, false);
        LoadTexts("drawlinestoescape");
        if (CSVDataLoader.Instance.CSVDataList.Count == 0) loader(Table, ReadTable);
        base.Load();
    }

    static void ReadTable(EngineObject table)
    {
        if (table is TextAsset rows) CSVDataLoader.Instance.LoadCSVData(rows);
    }

    protected override void Begin()
    {
        gameObj.GetComponent<SoundSource>().volume = bgmVolume;
        Persist(gameObj);
        state = GAME_STATE.PLAYING;
    }

    protected override void Missing() => RefuseLevel();

    public void Success() => End(true);

    public override void Suspend()
    {
        base.Suspend();
        TellSuspended(true, 51);
    }
}
