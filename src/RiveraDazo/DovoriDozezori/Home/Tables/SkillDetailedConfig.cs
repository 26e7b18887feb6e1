namespace DovoriDozezoriEnter;

public class SkillDetailedConfig : BaseConfig
{
    public int index;
    public List<SkillDetailedInfo> infos = new();

    public override void ReSet(List<string> headContents, List<List<string>> data) { }
    public SkillDetailedInfo GetInfo(int id) => infos.Find(i => i.id == id);
}
