/*
 * Carries one row of numbered parameters, which SheetData files under _ID; the properties only
 * read the columns.
 */
namespace ploskDaroRavuve.Scripts.ConfigData;

/// <summary>Kept: nothing reads them.</summary>
[Serializable]
public class GlobalConfigData : SheetRow
{
    [SheetKey, Stored] int _ID;
    [Stored] int _param1;
    [Stored] string _param2;
    [Stored] string _desc;

    public int ID => _ID;
    public int param1 => _param1;
    public string param2 => _param2;
    public string desc => _desc;
}
