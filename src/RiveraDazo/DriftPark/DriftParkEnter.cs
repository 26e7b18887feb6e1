using RiveraDazo.Kits;
using vusk;

namespace DriftPark;

/// <summary>Drift parking: drag to bend the way, let go, and the car slides sideways into its space.</summary>
public class DriftParkEnter : GameEntry<DriftParkEnter>, IFTinyNet
{
    const string Folder = "riveradazo/driftpark/prefab/";

    /// <summary>Of each template of levels, its last one.</summary>
    static readonly int[] lastLevels = [10, 22, 43, 64];

    /// <summary>What the sound manager gives its sources.</summary>
    public static float bgmVolume = 1, effectVolume = 1;

    /// <summary>For whoever wants to hear of the end too; the game itself asks for nothing.</summary>
    public Action<bool> OnGameOver;

    public DriftParkGameData originData;

    /// <summary>The templates that have come, of two.</summary>
    public int ABIndex;

    /// <summary>Won: a reset changes nothing any more.</summary>
    public bool isVictory;

    public DriftParkEnter() => gameType = "282";

    public int currentLevelId => levelId;
    public Action<string, Action<EngineObject>> myLoader => loader;
    public GameObject scene => gameObj;

    /// <summary>The levels with a hint of their own.</summary>
    public bool isFirstLevel => levelId == 1;
    public bool isSecondLevel => levelId == 2;
    public bool isFifthLevel => levelId == 5;

    protected override string template => Folder + "abobj/sceneobj.prefab";

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        (isVictory, ABIndex) = (false, 0);
        base.Open(levelId, loader, messager);
    }

    protected override void Begin()
    {
        ABIndex++;
        Persist(gameObj);
        Log.Info("关卡" + levelId);
        int part = levelId < 1 ? -1 : Array.FindIndex(lastLevels, last => levelId <= last);
        if (part < 0)
        {
            DestroyNow(gameObj);
            RefuseLevel();
            return;
        }
        loader(Folder + "ablevel/l" + (part + 1) + ".prefab", LevelLoaded);
    }

    void LevelLoaded(EngineObject asset)
    {
        if (asset == null)
        {
            Missing();
            return;
        }
        Copy((GameObject)asset, gameObj.transform);
        ABIndex++;
        if (ABIndex < 2 || state == GAME_STATE.PLAYING) return;
        Enter(GAME_STATE.PLAYING, "加载完成");
        ABIndex = 0;
    }

    public override void Reset()
    {
        if (isVictory) return;
        base.Reset();
        // Also while the templates are still on their way.
        if (state == GAME_STATE.LOADING) state = GAME_STATE.PLAYING;
    }

    /// <summary>Given up.</summary>
    public override void Fail()
    {
        if (state == GAME_STATE.FINISH) return;
        Stop();
        base.Fail();
    }

    public void Succes() => Decide(true, "Succes");

    /// <summary>What the game has decided.</summary>
    public void GameOver(bool success)
    {
        if (state == GAME_STATE.FINISH) return;
        if (success) Succes();
        else Decide(false, "Fail");
        OnGameOver?.Invoke(success);
    }

    public bool IsGameOver() => state == GAME_STATE.FINISH;

    void Decide(bool won, string logged)
    {
        if (state == GAME_STATE.FINISH) return;
        isVictory = won;
        Stop();
        Log.Info(logged);
        End(won);
    }

    static void Stop()
    {
        if (DriftParkLevelManager.Ins != null) DriftParkLevelManager.Ins.StopChangeLevel();
        if (DriftParkGameManager.Ins != null) DriftParkGameManager.Ins.IsGameEnd = true;
    }
}
