namespace RunAndShootEnter;

[Serializable]
public class DamageGrowthInfo : IRow<DamageGrowthInfo>
{
    public int index, damage;
    public string message = "";

    /// <summary>What the next level costs, and the gun that comes with this one.</summary>
    public int spend, gunId;

    public int key => index;

    public static DamageGrowthInfo Parse(List<string> cells) =>
        new() { index = int.Parse(cells[0]), damage = int.Parse(cells[1]), message = cells[2], spend = int.Parse(cells[3]), gunId = int.Parse(cells[4]) };
}
