/*
 * Splits the second and third cells at dashes, so "10-20" gives 10 and 20; a negative number would
 * throw.
 */
namespace DovoriDozezoriEnter;

public class SkillDetailedConfig : RowConfig<SkillDetailedInfo>
{
    protected override SkillDetailedInfo Read(List<string> cells) =>
        new() { id = int.Parse(cells[0]), percentList = cells[1].Split('-').Select(int.Parse).ToList(), skillList = cells[2].Split('-').Select(float.Parse).ToList() };
}
