/*
 * Reads seven cells by their place: the day is Chinese first, the name English first. A number
 * cell that doesn't parse throws.
 */
namespace BrickRunnerEnter;

/// <summary>What each day gives.</summary>
public class SignInConfig : RiveraDazo.Kits.RowTable<SignInInfo>
{
    protected override SignInInfo Read(List<string> cells) => new()
    {
        id = int.Parse(cells[0]), type = int.Parse(cells[1]), dayChinese = cells[2], dayEnglish = cells[3], nameEnglish = cells[4], nameChinese = cells[5], num = int.Parse(cells[6]),
    };
}
