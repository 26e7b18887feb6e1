namespace DovoriDozezoriEnter;

/// <summary>The heroes.</summary>
public class SkinConfig : BaseConfig
{
    public int index;
    public List<SkinInInfo> infos = new();

    public override void ReSet(List<string> headContents, List<List<string>> data) { }
    public SkinInInfo GetInfo(int id) => infos.Find(i => i.id == id);
}
