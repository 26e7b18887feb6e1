/*
 * Holds one level of the income table, which RowTable builds with Parse and finds by key.
 */
namespace RunAndShootEnter;

[Serializable]
public class CoinIncomeGrowthInfo : IRow<CoinIncomeGrowthInfo>
{
    /// <summary>The second an hour.</summary>
    public int index, coinIncome;
    public string message = "";

    /// <summary>What the next level costs.</summary>
    public int spend;

    public int key => index;

    /// <summary>
    /// Cells are read by position; fewer than four, or a number that cannot be parsed, throws.
    /// </summary>
    public static CoinIncomeGrowthInfo Parse(List<string> cells) => new() { index = int.Parse(cells[0]), coinIncome = int.Parse(cells[1]), message = cells[2], spend = int.Parse(cells[3]) };
}
