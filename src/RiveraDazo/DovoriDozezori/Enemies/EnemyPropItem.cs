namespace DovoriDozezoriEnter;

/// <summary>What one kind of enemy can do.</summary>
[Serializable]
public class EnemyPropItem
{
    public int enemyID, enemyType, atk;
    public float hp;
    public int region, reward;

    /// <summary>Degrees, and metres.</summary>
    public float vision_angle = 35, vision_range = 1.2f;

    /// <summary>Seconds, as all that are called "time".</summary>
    public float longRangeAttTime, throwTime, explodeTime;

    /// <summary>Frames from one attack to the next.</summary>
    public int attackSpeed = 60;
    public float moveSpeed = 1.5f, ai17AtkTime1, ai17AtkTime2, ai17AtkTime3;
    public int moveNumAll, ai17BombNum, ai17AtkTime3Num;

    /// <summary>An enemy changes its own row while it plays.</summary>
    public EnemyPropItem Copied() => (EnemyPropItem)MemberwiseClone();
}
