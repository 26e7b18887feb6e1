namespace RiveraDazo.Kits;

/// <summary>A table that can be rebuilt from the cells of a sheet.</summary>
public abstract class SheetTable : DataAsset
{
    public virtual void ReSetData(List<string> headContents, List<List<string>> data) => ReSet(headContents, data);
    public abstract void ReSet(List<string> headContents, List<List<string>> data);
}
