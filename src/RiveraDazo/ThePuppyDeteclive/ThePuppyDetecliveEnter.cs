using RiveraDazo.Kits;
using TinyStaticData;
using vusk;

namespace ThePuppyDeteclive;

/// <summary>Find the one dog among its look-alikes, before the time is up. (The name's spelling is fixed.)</summary>
public class ThePuppyDetecliveEnter : GameEntry<ThePuppyDetecliveEnter>, IFTinyNet
{
    /// <summary>Of the level that was opened last.</summary>
    public int currentLevelId;

    public GameDataDemo originData;

    public static float bgmVolume = 0.5f, effectVolume = 0.7f;

    /// <summary>A level has been shown since the program began.</summary>
    public static bool gameEntered;

    protected override string template => GetABPath.GetPathByID(levelId);

    protected override void Begin()
    {
        Persist(gameObj);
        LoadTexts("thepuppydeteclive", () => Log.Warning("lang: " + TinyLang.Get(6000003)));
        (currentLevelId, state, gameEntered) = (levelId, GAME_STATE.PLAYING, true);
        loader(GetABPath.GetCSVPath(), asset =>
        {
            if (asset is not TextAsset table) return;
            if (!CSVDataRule.HasLevel(table, levelId))
            {
                RefuseLevel();
                return;
            }
            CSVDataRule.ReadTextAsset(table, levelId, out LevelData level);
            TempGameManager.Instance.OnLevelEnter(level);
        });
    }

    public override void Reset()
    {
        if (!GamePlayParams.IsRestartBtnClicked) base.Reset();
    }

    protected override void Restart()
    {
        if (gameObj != null) DestroyNow(gameObj);
        Open(currentLevelId, loader, messager);
    }

    /// <summary>The level is won.</summary>
    public void Finish()
    {
        Log.Info("Finish");
        End(true);
    }

    /// <summary>Lost, or given up: then the level has to hear of it too.</summary>
    public override void Fail()
    {
        base.Fail();
        if (GamePlayParams.GameCurrentState == GameCurrentState.HaveFailed) return;
        GamePlayParams.GameCurrentState = GameCurrentState.HaveFailed;
        GamePlayParams.MainEventSystem.Send<GameFailEvent>();
    }
}
