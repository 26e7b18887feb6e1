/*
 * Holds one level's shooting speed with its message and cost, read from a table row.
 */
namespace RunAndShootEnter;

[Serializable]
public class ShootSpeedGrowthInfo : IRow<ShootSpeedGrowthInfo>
{
    public int index;
    public float shootSpeed;
    public string message = "";

    /// <summary>What the next level costs.</summary>
    public int spend;

    public int key => index;

    /// <summary>
    /// Cells are taken by position, so the columns have to stay in the order index, speed, message,
    /// cost.
    /// </summary>
    public static ShootSpeedGrowthInfo Parse(List<string> cells) => new() { index = int.Parse(cells[0]), shootSpeed = float.Parse(cells[1]), message = cells[2], spend = int.Parse(cells[3]) };
}
