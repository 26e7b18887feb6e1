namespace DovoriDozezoriEnter;

public class WeaponConfig : BaseConfig
{
    public int index;
    public List<WeaponInInfo> infos = new();

    public override void ReSet(List<string> headContents, List<List<string>> data) { }
    public WeaponInInfo GetInfo(int id) => infos.Find(i => i.id == id);
}
