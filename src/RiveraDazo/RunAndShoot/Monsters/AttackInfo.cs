namespace RunAndShootEnter;

/// <summary>A wave.</summary>
[Serializable]
public class AttackInfo : IRow<AttackInfo>
{
    public int iGroupIndex, num;

    /// <summary>For each monster: who, in which lane (from 1), and how far behind the boss.</summary>
    public List<int> enemyIds, pathIndexs, distances;

    /// <summary>Seconds until the next wave.</summary>
    public float spacingTime;

    public int key => iGroupIndex;

    public static AttackInfo Parse(List<string> cells) => new()
    {
        iGroupIndex = int.Parse(cells[0]), num = int.Parse(cells[1]), enemyIds = Common.ParseCommaString(cells[2]),
        pathIndexs = Common.ParseCommaString(cells[3]), distances = Common.ParseCommaString(cells[4]), spacingTime = float.Parse(cells[5]),
    };
}
