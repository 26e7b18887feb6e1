namespace ZizedOzoziru.QoppGame;

/// <summary>One target of a level. Where it stands and how it comes is told by the level's layout, all else by its kind.</summary>
[Serializable]
public class TargetItem
{
    public string name = "";

    /// <summary>Below the battle's fixed point.</summary>
    public Vector3 position, angles;
    public int targetIndex;
    public ShowType showType;

    /// <summary>Seconds until it comes into view; below 0 it is there at once.</summary>
    public float delayTime = -1;

    /// <summary>Its row in <see cref="EnemyStatic"/>.</summary>
    public int staticId;
    public string modelPath = "", aiFile = "";

    /// <summary>Of a man; things break in stages.</summary>
    public int hp;

    /// <summary>The level is not won while it stands.</summary>
    public bool isTarget;
    public int addCoin, addExp;
    public float modelScale;
}
