namespace DovoriDozezoriEnter;

public class TailConfig : BaseConfig
{
    public override void ReSet(List<string> headContents, List<List<string>> data) { }
}
