namespace DovoriDozezoriEnter;

/// <summary>How strong an item of a run may be: four strengths, and the share of each in the draw.</summary>
[Serializable]
public class SkillDetailedInfo : ConfigRow
{
    public List<int> percentList = new();
    public List<float> skillList = new();
}
