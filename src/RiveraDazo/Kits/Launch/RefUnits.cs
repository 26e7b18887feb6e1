/*
 * Holds one row of a table of units, a number and its text. LoadByLine fills the record, and
 * GetRef looks records up in cacheMap, which is separate for each TCopy.
 */
namespace RiveraDazo.Kits.Launch;

/// <summary>What stands behind a big number, for each thousand of thousands.</summary>
public class RefUnits<TCopy> : RefBase where TCopy : ILaunchCopy
{
    public static readonly Dictionary<int, RefUnits<TCopy>> cacheMap = new();

    public int UnitsID;
    public string Part;

    public override string GetFirstKeyName() => nameof(UnitsID);

    public override void LoadByLine(Dictionary<string, string> _value, int _line)
    {
        // Comes first, because GetInt and GetString read the row that it stores.
        base.LoadByLine(_value, _line);
        (UnitsID, Part) = (GetInt(nameof(UnitsID)), GetString(nameof(Part)));
    }

    public static RefUnits<TCopy> GetRef(int id)
    {
        if (cacheMap.TryGetValue(id, out RefUnits<TCopy> found)) return found;
        Log.Error("error RefUnits key:" + id);
        return null;
    }
}
