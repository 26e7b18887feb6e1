namespace RunAndShootEnter;

/// <summary>A table in a file of the game.</summary>
public abstract class AbstractConfig : DataAsset
{
    /// <summary>Its rows are being read anew.</summary>
    public bool isCreate = true;

    /// <summary>Takes rows of texts in place of its own.</summary>
    public abstract void reset(List<string> headContents, List<List<string>> data);

    public abstract void generalList();
    public abstract void initDict();

    public void resetData(List<string> headContents, List<List<string>> data)
    {
        isCreate = true;
        reset(headContents, data);
        isCreate = false;
    }
}
