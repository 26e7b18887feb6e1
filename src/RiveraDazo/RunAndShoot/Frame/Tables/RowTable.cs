namespace RunAndShootEnter;

/// <summary>Rows that are found by their numbers, which run from 1 without gaps. Of two with one number the later one counts.</summary>
public abstract class RowTable<T> : AbstractConfig where T : class, IRow<T>
{
    Dictionary<int, T> _dic;

    /// <summary>As they stand in the file.</summary>
    protected abstract ref List<T> rows { get; }

    public override void reset(List<string> headContents, List<List<string>> data)
    {
        (rows ??= new()).Clear();
        foreach (List<string> cells in data) rows.Add(T.Parse(cells));
    }

    public override void generalList() => throw new NotImplementedException();

    // Kept: new rows are found only after this.
    public override void initDict()
    {
        (_dic ??= new()).Clear();
        foreach (T row in rows) _dic[row.key] = row;
    }

    Dictionary<int, T> All()
    {
        if (_dic is null) initDict();
        return _dic;
    }

    public T GetInfo(int index) => All().GetValueOrDefault(index);
    public int GetCount() => All().Count;
}
