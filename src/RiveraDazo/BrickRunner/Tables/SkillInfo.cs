/*
 * Holds one skill's row, which SkillConfig fills from four cells.
 */
namespace BrickRunnerEnter;

[Serializable]
public class SkillInfo : RiveraDazo.Kits.NumberedRow
{
    public string name = "";
    public int percent;
    public string Des = "";
}
