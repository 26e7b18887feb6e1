/*
 * Holds one numbered piece of advice, read from two text cells.
 */
namespace RunAndShootEnter;

[Serializable]
public class TipsInfo : IRow<TipsInfo>
{
    public int index;
    public string mes = "";

    public int key => index;

    public static TipsInfo Parse(List<string> cells) => new() { index = int.Parse(cells[0]), mes = cells[1] };
}
