namespace BrickRunnerEnter;

/// <summary>Kept with the other tables; nothing reads it.</summary>
public class SkillDetailedConfig : RiveraDazo.Kits.RowTable<SkillDetailedInfo>
{
    protected override SkillDetailedInfo Read(List<string> cells) => new() { id = int.Parse(cells[0]), percentList = Numbers(cells[1]), skillList = Numbers(cells[2]) };

    static List<int> Numbers(string cell) => [.. cell.Split('-').Select(int.Parse)];
}
