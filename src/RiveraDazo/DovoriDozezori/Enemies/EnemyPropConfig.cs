namespace DovoriDozezoriEnter;

public class EnemyPropConfig : BaseConfig
{
    public int index;
    public List<EnemyPropInfo> infos = new();

    public override void ReSet(List<string> headContents, List<List<string>> data) { }

    public EnemyPropInfo GetInfo(string lv) => infos.Find(i => i.lv == lv);
}
