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

    public static AttackInfo Parse(List<string> cells)
    {
        var info = new AttackInfo
        {
            iGroupIndex = int.Parse(cells[0]), num = int.Parse(cells[1]), enemyIds = Common.ParseCommaString(cells[2]),
            pathIndexs = Common.ParseCommaString(cells[3]), distances = Common.ParseCommaString(cells[4]), spacingTime = float.Parse(cells[5]),
        };
        if (info.enemyIds.Count != info.num) Log.Error("敌人类型数量配置有误，请检查");
        if (info.pathIndexs.Count != info.num) Log.Error("赛道类型数量配置有误，请检查");
        if (info.distances.Count != info.num) Log.Error("敌人相对Boss距离数量配置有误，请检查");
        return info;
    }

    /// <summary>(The name is fixed.)</summary>
    public static List<EnemyType> GetEnemytTypes(List<int> ids) => ids.ConvertAll(id => (EnemyType)id);
}
