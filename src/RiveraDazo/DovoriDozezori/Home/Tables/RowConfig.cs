namespace DovoriDozezoriEnter;

/// <summary>A table whose rows are found by their numbers.</summary>
public abstract class RowConfig<T> : BaseConfig where T : ConfigRow
{
    /// <summary>Kept: always 0.</summary>
    public int index;
    public List<T> infos = new();

    public override void ReSet(List<string> headContents, List<List<string>> data)
    {
        index = 0;
        infos = data.Select(Read).ToList();
    }

    protected abstract T Read(List<string> cells);

    public T GetInfo(int id) => infos.Find(i => i.id == id);
}
