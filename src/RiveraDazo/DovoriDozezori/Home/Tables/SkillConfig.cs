namespace DovoriDozezoriEnter;

public class SkillConfig : BaseConfig
{
    public override void ReSet(List<string> headContents, List<List<string>> data) { }
}
