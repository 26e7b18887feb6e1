using RiveraDazo.Kits;
using vusk;
using vusk.MiniGameBase;

namespace FindToilet;

/// <summary>Find the toilet: he walks by himself, and you swap the rooms under his feet.</summary>
public class FindToiletEnter : GameEntry<FindToiletEnter>, IFTinyNet
{
    /// <summary>Nothing reads it.</summary>
    public GoldAndScore originData;

    public float bgmVolume = 1, effectVolume = 1;

    protected override string template => GameDefine.PREFAB_GAME;

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        // His way has a length a step: with more steps a second he runs. The client puts it back.
        Clock.fixedDeltaTime = 1 / 90f;
        base.Open(levelId, loader, messager);
    }

    protected override void Loaded(EngineObject asset)
    {
        // Opened twice without an end: the old house must not go on listening.
        if (gameObj != null) GameManager.Instance.Exit();
        base.Loaded(asset);
    }

    protected override void Begin()
    {
        Persist(gameObj);
        LoadStaticData(() => LoadGameObject(() => state = GAME_STATE.PLAYING));
        LoadTexts("findtoilet");
    }

    void LoadStaticData(Action onComplete) => LoadAssets(assets =>
    {
        StaticPool.Clear();
        if (assets[GameDefine.DATA_LEVEL] is TextAsset table) StaticPool.Register(new LevelStatic(table.bytes));
        onComplete();
    }, GameDefine.DATA_LEVEL);

    void LoadGameObject(Action onComplete)
    {
        if (StaticPool.Get<LevelStatic>().GetByKey(levelId) is not { } row)
        {
            RefuseLevel();
            return;
        }
        string path = string.Format(GameDefine.PREFAB_LEVEL, row.Id);
        LoadAssets(assets =>
        {
            if (assets[path] is not GameObject template)
            {
                RefuseLevel();
                return;
            }
            GameManager game = GameManager.Instance;
            GameObject level = Copy(template, game.levelBox);
            level.transform.localPosition = Vector3.zero;
            game.Init(levelId, level);
            onComplete();
        }, path);
    }

    protected override void Restart()
    {
        EventMessager.SendEvent(GameDefine.Game_Reset, null);
        GameManager.Instance.Reset();
    }

    public override void Fail()
    {
        EventMessager.SendEvent(GameDefine.Game_Finish, null);
        base.Fail();
    }

    public void Success()
    {
        Log.Info("Success");
        EventMessager.SendEvent(GameDefine.Game_Finish, null);
        End(true);
    }

    public override void Close()
    {
        try
        {
            if (gameObj != null) GameManager.Instance.Exit();
        }
        catch (Exception e)
        {
            // A house that came half must not keep the client from closing the game.
            Log.Exception(e);
        }
        StaticPool.Clear();
        base.Close();
    }
}
