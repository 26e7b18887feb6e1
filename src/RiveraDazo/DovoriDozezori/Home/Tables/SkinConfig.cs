/*
 * Reads a hero from six cells; the English name comes before the Chinese, unlike in SkillConfig.
 */
namespace DovoriDozezoriEnter;

/// <summary>The heroes.</summary>
public class SkinConfig : RowConfig<SkinInInfo>
{
    protected override SkinInInfo Read(List<string> cells) =>
        new() { id = int.Parse(cells[0]), nameEnglish = cells[1], nameChinese = cells[2], type = int.Parse(cells[3]), price = int.Parse(cells[4]), hp = int.Parse(cells[5]) };
}
