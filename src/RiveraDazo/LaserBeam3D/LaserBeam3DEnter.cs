using RiveraDazo.Kits;
using vusk;

namespace LaserBeam3D;

/// <summary>Draw with a laser: cut stones so that they fall on the villains and spare the girls.</summary>
public class LaserBeam3DEnter : GameEntry<LaserBeam3DEnter>, IFTinyNet
{
    const string Folder = "riveradazo/laserbeam3d/prefab/";

    const int Levels = 64, LastOfFirst = 22, LastOfSecond = 43;

    /// <summary>The main template, three pieces of the surroundings, and the three parts of the level.</summary>
    const int Surrounding = 4, Parts = 7;

    static readonly string[] levelParts = ["character64/levelcharmgr", "daoju64/leveldaojumgr", "melt64/levelmelt"];

    public static float bgmVolume = 1, SEVolume = 1;

    /// <summary>Told after a result was reported.</summary>
    public Action<bool> OnGameOver;

    /// <summary>Templates of this opening that have arrived.</summary>
    public int ABCount;

    public Color colorins = new(0.4839356f, 0.5409346f, 0.7075472f, 0);

    /// <summary>What the first level says. The client gives it.</summary>
    public string tip = "";

    public int currentLevelId => levelId;

    public bool LoadScene01 => levelId <= LastOfFirst;
    public bool LoadScene02 => levelId is > LastOfFirst and <= LastOfSecond;
    public bool LoadScene03 => levelId is > LastOfSecond and <= Levels;

    /// <summary>The number of the surroundings, from 0.</summary>
    internal int range => LoadScene01 ? 0 : LoadScene02 ? 1 : 2;

    protected override string template => Folder + "secne/managerandui.prefab";

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        ABCount = 0;
        (Quality.shadows, Quality.softShadows, Quality.shadowResolution) = (true, false, 1024);
        Surroundings.ambientKind = AmbientKind.Color;
        Surroundings.ambientLight = colorins;
        base.Open(levelId, loader, messager);
    }

    protected override void Begin()
    {
        if (levelId is < 1 or > Levels)
        {
            DestroyNow(gameObj);
            RefuseLevel();
            return;
        }
        ABCount++;
        LaserBeam3DGameManager.Ins.m_LevelNum = levelId;
        LoadAllScene(loader, gameObj.transform, Arrived);
        Persist(gameObj);
    }

    void Arrived()
    {
        ABCount++;
        if (ABCount < Parts || state == GAME_STATE.PLAYING) return;
        Log.Info("加载完成");
        (state, ABCount) = (GAME_STATE.PLAYING, 0);
    }

    /// <summary>The surroundings first; once they stand, the level.</summary>
    public void LoadAllScene(Action<string, Action<EngineObject>> loader, Transform parentTransform, Action callBack)
    {
        string name = Folder + "secne/environment0" + (range + 1);
        foreach (string piece in new[] { "", "_2", "_3" })
            LoadScene(loader, name + piece + ".prefab", parentTransform, () =>
            {
                callBack();
                if (ABCount < Surrounding) return;
                foreach (string part in levelParts) LoadScene(loader, Folder + "level/" + part + ".prefab", parentTransform, callBack);
            });
        Log.Info("关卡" + levelId);
    }

    /// <param name="callBack">Not called when the template is missing: the game then stays loading.</param>
    public void LoadScene(Action<string, Action<EngineObject>> loader, string filePath, Transform parentTrs, Action callBack)
    {
        Log.Info(filePath);
        loader(filePath, asset =>
        {
            if (asset == null)
            {
                Log.Error(filePath + " is missing");
                return;
            }
            Copy((GameObject)asset).transform.SetParent(parentTrs);
            callBack?.Invoke();
        });
    }

    public void Succes()
    {
        if (!IsGameOver()) Log.Info("Succes");
        End(true);
    }

    /// <summary>The level has ended by itself.</summary>
    public void GameOver(bool success)
    {
        if (IsGameOver()) return;
        if (success) Succes();
        else
        {
            Log.Info("Fail");
            End(false);
        }
        OnGameOver?.Invoke(success);
    }

    public bool IsGameOver() => state == GAME_STATE.FINISH;
}
