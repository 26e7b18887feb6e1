/*
 * Starts a level: Init copies the level numbers from the kept record, works out the level's name,
 * looks up its row and hands that to GroundInfo. OutTime does the same after a short delay.
 */
using System.Collections;

namespace BrickRunnerEnter;

/// <summary>Finds the level's row and has its course built.</summary>
public class ScenesInfo : Component
{
    /// <summary>Names of levels cycle from here to the last one.</summary>
    const int FirstAgain = 31;

    public static ScenesInfo instance;

    public LevelInfoConfig levelInfoConfig;
    public LevelInfo levelInfo;
    public string lv_id_Name = "Lv_";
    public int groundColorId, stageHeight;
    public bool testBool;
    public int lv_Id = 1, lv_Id_Id = 1;
    [NotStored] public AppData thisAppData;

    public override void Awake() => instance = this;

    public IEnumerator OutTime()
    {
        yield return Wait.Seconds(0.05f);
        Init();
    }

    public void Init()
    {
        thisAppData = AppData.instance;
        (lv_Id, lv_Id_Id) = (thisAppData.lv_Id, thisAppData.lv_Id_Id);
        int last = thisAppData.maxLv;
        // With last at 111, level 112 gives (112 - 31) % 81 + 31 = 31, so names repeat from 31 to
        // 111.
        lv_id_Name = "Lv_" + (lv_Id <= last ? lv_Id : (lv_Id - FirstAgain) % (last - FirstAgain + 1) + FirstAgain);
        Log.Info("关卡..." + lv_id_Name);
        // Looked up by the real level number, not the cycled one; without a row nothing is built.
        levelInfo = levelInfoConfig.GetInfo(lv_Id);
        if (levelInfo is null) return;
        (groundColorId, stageHeight) = (levelInfo.groundColor, levelInfo.stageHeight);
        GroundInfo.instance.Init(levelInfo);
    }
}
