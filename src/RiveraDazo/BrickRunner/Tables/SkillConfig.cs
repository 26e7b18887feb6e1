namespace BrickRunnerEnter;

/// <summary>Kept with the other tables; nothing reads it.</summary>
public class SkillConfig : RiveraDazo.Kits.RowTable<SkillInfo>
{
    protected override SkillInfo Read(List<string> cells) => new() { id = int.Parse(cells[0]), name = cells[1], percent = int.Parse(cells[2]), Des = cells[3] };
}
