namespace vuskPimzoDTZEnter;

/// <summary>All levels: the objects below this one, in their order, unless they are listed.</summary>
public class GameLevelSetup : LevelPart<GameLevelSetup>
{
    public List<LevelWave> levelWaves = [];

    LevelWave playing => levelWaves.Find(l => l.level == GlobalValue.levelPlaying);

    public override void Awake()
    {
        base.Awake();
        if (levelWaves.Count == transform.childCount) return;
        levelWaves = [.. GetComponentsInChildren<LevelWave>(true)];
        foreach ((int i, LevelWave one) in levelWaves.Index()) (one.level, one.gameObject.name) = (i + 1, "Level " + (i + 1));
    }

    /// <summary>Null where there is no such level.</summary>
    public EnemyWave[] GetLevelWave()
    {
        Log.Info("关卡总数:" + levelWaves.Count);
        Log.Info("获取关卡:" + GlobalValue.levelPlaying);
        return playing.Exists(out LevelWave found) ? found.Waves : null;
    }

    public int getTotalLevels() => levelWaves.Count;
    public int getDefaultCoin() => playing.Exists(out LevelWave found) ? found.defaultCoin : 0;
    public bool isFinalLevel() => GlobalValue.levelPlaying == levelWaves.Count;
}
