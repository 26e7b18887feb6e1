/*
 * Turns five cells into a SkillInfo; id and percent must be whole numbers, or parsing throws.
 */
namespace DovoriDozezoriEnter;

/// <summary>The items of a run.</summary>
public class SkillConfig : RowConfig<SkillInfo>
{
    protected override SkillInfo Read(List<string> cells) => new() { id = int.Parse(cells[0]), chineseName = cells[1], englishName = cells[2], percent = int.Parse(cells[3]), des = cells[4] };
}
