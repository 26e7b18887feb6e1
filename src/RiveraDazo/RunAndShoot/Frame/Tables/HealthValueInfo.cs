/*
 * Holds the hero's hit points at one level, built from a table row's texts.
 */
namespace RunAndShootEnter;

[Serializable]
public class HealthValueInfo : IRow<HealthValueInfo>
{
    public int index;
    public float hp;
    public string message = "";

    /// <summary>What the next level costs.</summary>
    public int spend;

    public int key => index;

    /// <summary>
    /// Only hp may have a fraction; int.Parse throws on one in index or spend.
    /// </summary>
    public static HealthValueInfo Parse(List<string> cells) => new() { index = int.Parse(cells[0]), hp = float.Parse(cells[1]), message = cells[2], spend = int.Parse(cells[3]) };
}
