using RiveraDazo.Kits;
using vusk;

namespace BrickTower;

/// <summary>Carry bricks home: the taller your tower, the farther its archers shoot. The last one standing wins.</summary>
public class BrickTowerEnter : GameEntry<BrickTowerEnter>
{
    /// <summary>What the first level teaches once the player has moved, in his language.</summary>
    public string collectText = "收集砖块，返回塔楼";

    /// <summary>What it says first.</summary>
    public string moveText = "拖动屏幕来奔跑";

    /// <summary>And how a match is won, once the first bricks are at home.</summary>
    public string aimText = "谁走进你的圈，你的塔就射谁";

    public int currLevelID;

    /// <summary>Where everybody started, the player first. A restart puts them there again.</summary>
    public List<Vector3> recordRestPos = new();

    /// <summary>The ground of the level, or -1.</summary>
    public int recordGroundIndex = -1;

    protected override string template => GetABPath.GetPathByID(levelId);
    protected override bool pauseStopsTime => true;

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        // Another level has other places.
        if (levelId != currLevelID) ClearLevelInfo();
        Log.Info("search level name: " + GetABPath.GetPathByID(levelId));
        base.Open(levelId, loader, messager);
    }

    protected override void Begin()
    {
        currLevelID = levelId;
        state = GAME_STATE.PLAYING;
        loader(GetABPath.GetCSVPath(), table => TempGameManager.Instance.WhenStepsFitFrames(() => Land((TextAsset)table)));
    }

    void Land(TextAsset table)
    {
        List<CSVDataLoader.CSVABData> rows = CSVDataLoader.Instance.CSVDataList;
        // The loader outlives the game and keeps what it has read.
        rows.Clear();
        // Levels before a damaged row can be played.
        try { if (table != null) CSVDataLoader.Instance.LoadCSVData(table); }
        catch (Exception e) { Log.Error(GetABPath.GetCSVPath() + ": " + (e.InnerException ?? e).Message); }
        // Fewer than two have no ground.
        if (currLevelID < 1 || currLevelID > rows.Count || rows[currLevelID - 1].CharacterCount < 2)
        {
            RefuseLevel();
            return;
        }
        CSVDataLoader.CSVABData row = rows[currLevelID - 1];
        TempGameManager level = TempGameManager.Instance;
        if (recordRestPos.Count > 0)
        {
            Log.Info($"Restart level, curr recordRestpos: {recordRestPos.Count}, curr groundIndex: {recordGroundIndex}");
            level.LandPlayerAndEnemies(row.CharacterCount, recordRestPos, recordGroundIndex);
        }
        else
        {
            recordRestPos = level.LandPlayerAndEnemies(row.CharacterCount, currLevelID);
            recordGroundIndex = level.GetGroundIndex();
        }
        level.SetEnemyBrickGetInterval(row.EnemyBrickGetInterval);
        level.SetEnemyMaxHealth(row.EnemyMaxHealth);
        level.SetEnemyParams();
        goal = level.activeEnemies.Count;
    }

    public override void Fail()
    {
        ClearLevelInfo();
        base.Fail();
    }

    /// <summary>The level is won.</summary>
    public void Finish()
    {
        Log.Info("Finish");
        End(true);
    }

    public override void Close()
    {
        ClearLevelInfo();
        base.Close();
    }

    public void ClearLevelInfo()
    {
        // The level that landed there may still hold the list.
        recordRestPos = new List<Vector3>();
        recordGroundIndex = -1;
    }
}
