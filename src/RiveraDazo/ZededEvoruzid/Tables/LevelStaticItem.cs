namespace ZizedOzoziru.QoppGame;

[Serializable]
public class LevelStaticItem : StaticItem
{
    /// <summary>How many marks the level's header shows.</summary>
    public int index;

    /// <summary>The number in the level's header.</summary>
    public int group;

    public int addExp, addCoin;

    /// <summary>Seconds.</summary>
    public int limitTime;

    public int bulletNum, offlineReward, earningInterval;
    public string targetText = "";

    /// <summary>Rows of <see cref="EnemyStatic"/>, one for each target.</summary>
    public List<int> listTarget = new();
}
