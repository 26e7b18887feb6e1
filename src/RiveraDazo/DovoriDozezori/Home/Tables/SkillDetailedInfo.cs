namespace DovoriDozezoriEnter;

[Serializable]
public class SkillDetailedInfo
{
    public int id;
    public List<int> percentList = new();
    public List<float> skillList = new();
}
