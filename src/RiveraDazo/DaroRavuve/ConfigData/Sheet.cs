namespace ploskDaroRavuve.Scripts.ConfigData;

/// <summary>What the reader needs of every sheet.</summary>
public abstract class Sheet : DataAsset
{
    public abstract Type rowType { get; }

    public abstract void AddData(SheetRow row);
    public abstract int GetDataCount();
    public abstract SheetRow GetData(int index);

    /// <summary>The reader has filled the sheet.</summary>
    public virtual void OnLoaded() { }
}

public abstract class Sheet<T> : Sheet where T : SheetRow
{
    [Stored] List<T> elements = new();

    public override Type rowType => typeof(T);

    /// <summary>Kept: a row of another kind is added as an empty one.</summary>
    public override void AddData(SheetRow row) => elements.Add(row as T);
    public override int GetDataCount() => elements.Count;
    public override SheetRow GetData(int index) => elements[index];
}
