namespace RiveraDazo.Kits;

/// <summary>A table whose rows are found by their numbers.</summary>
public abstract class RowTable<T> : SheetTable where T : NumberedRow
{
    public List<T> infos = new();

    public override void ReSet(List<string> headContents, List<List<string>> data) => infos = data.Select(Read).ToList();

    protected abstract T Read(List<string> cells);

    /// <summary>The first one of this number, or null.</summary>
    public T GetInfo(int id) => infos.Find(i => i.id == id);
}
