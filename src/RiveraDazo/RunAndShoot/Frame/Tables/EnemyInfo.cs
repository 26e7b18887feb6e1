namespace RunAndShootEnter;

[Serializable]
public class EnemyInfo : IRow<EnemyInfo>
{
    public int index;

    /// <summary>(The name is fixed.)</summary>
    public EnemyType enemyTyoe;

    /// <summary>Of its template in <see cref="EnemyListConfig"/>.</summary>
    public string name = "";
    public string desc = "";

    public int key => index;

    public static EnemyInfo Parse(List<string> cells) => new() { index = int.Parse(cells[0]), enemyTyoe = (EnemyType)int.Parse(cells[1]), name = cells[2], desc = cells[3] };
}
