namespace DovoriDozezoriEnter;

[Serializable]
public class SkillInfo : ConfigRow
{
    public string chineseName = "", englishName = "";

    /// <summary>Its share in the draw.</summary>
    public int percent;
    public string des = "";
}
