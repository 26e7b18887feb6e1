/*
 * Loads the game in two stages and takes it down again. Load fetches tables and texts, then
 * LoadGameObject fetches the prefab and the level's layout, and Begin hands the level to
 * WorldManager. The second stage has to wait for the first, because the layout's file name comes
 * out of the level table.
 */
using RiveraDazo.Kits;
using TinyStaticData;
using vusk;
using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>Island battle: fill boats with soldiers, send them to an island's beaches, and hope that they break every building there.</summary>
public partial class IslandVazEnter : BattleEntry<IslandVazEnter>, IFTinyNet
{
    public static float bgmVolume = 1, effectVolume = 1;

    public bool mIsSuccess => isWon;

    TextAsset mLevelAsset;

    protected override string template => PREFAB_GAME;
    protected override IBattle battle => WorldManager.Instance;

    protected override void Load()
    {
        TinyLang.Init();
        LoadStaticData(LoadGameObject);
    }

    void LoadStaticData(Action onComplete)
    {
        string texts = TinyLang.GetAbPath("islandwar");
        LoadAssets(loaded =>
        {
            // A game that opens over itself still has its tables.
            StaticPool.Clear();
            GameFile.Read(DATA_LEVEL, () => StaticPool.Register(new LevelStatic(((TextAsset)loaded[DATA_LEVEL]).bytes)));
            GameFile.Read(DATA_SOLIDER, () => StaticPool.Register(new SoldiresStatic(((TextAsset)loaded[DATA_SOLIDER]).bytes)));
            // Texts that are no TextAsset are passed over, and loading goes on without them.
            if (loaded[texts] is TextAsset lang) TinyLang.ParserLangText(lang.text);
            onComplete();
        }, DATA_LEVEL, DATA_SOLIDER, texts);
    }

    void LoadGameObject()
    {
        // An unknown level stops here, before prefab or layout is asked for.
        if (StaticPool.Get<LevelStatic>().GetByKey(levelId) is not { } level)
        {
            RefuseLevel();
            return;
        }
        // The name is put in lower case: a level called A1 is read from levelconfig/a1.json.
        string file = string.Format(CONFIG_LEVEL_FORMAT, level.Level.ToLowerInvariant());
        LoadAssets(loaded =>
        {
            mLevelAsset = (TextAsset)loaded[file];
            Loaded(loaded[template]);
        }, template, file);
    }

    protected override void Begin()
    {
        gameObj.GetComponentInChildren<WorldManager>().InitBattle(levelId, mLevelAsset);
        Persist(gameObj);
        state = GAME_STATE.PLAYING;
    }

    public override void Reset()
    {
        // A game that is finished and won ignores the call; a lost or running one is reset by the
        // base class.
        if (state != GAME_STATE.FINISH || !mIsSuccess) base.Reset();
    }

    public void Success()
    {
        // A win reported after the end changes nothing.
        if (state == GAME_STATE.FINISH) return;
        Log.Info("Success");
        End(true);
    }

    public override void Close()
    {
        // What ends with its objects may still ask the tables.
        if (gameObj != null) DestroyNow(gameObj);
        StaticPool.Clear();
        ResetRecords();
        base.Close();
    }
}
