/*
 * Holds two lists that SkillDetailedConfig splits from cells like "10-20-30".
 */
namespace BrickRunnerEnter;

[Serializable]
public class SkillDetailedInfo : RiveraDazo.Kits.NumberedRow
{
    public List<int> percentList = new(), skillList = new();
}
