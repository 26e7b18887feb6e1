/*
 * Loads the sheets named by SheetSettings and indexes their rows by row type and key. Load takes
 * each sheet from the BundleLoader, and Add prepares and files it. Get then answers from the
 * index, and GetList from the sheet itself.
 */
using System.Reflection;
using vuskDaroRavuve.Scripts;

namespace ploskDaroRavuve.Scripts.ConfigData;

/// <summary>All sheets, and their rows by key. They must have been handed to the BundleLoader before.</summary>
public class SheetData
{
    readonly Dictionary<Type, Sheet> sheets = new();
    /// <summary>
    /// The type is part of the key, so key 1 of two sheets does not collide. Keys compare as boxed
    /// objects: an int column is found with 1, but not with 1L.
    /// </summary>
    readonly Dictionary<(Type, object), SheetRow> rows = new();

    public void Load()
    {
        sheets.Clear();
        rows.Clear();
        SheetSettings settings = BundleLoader.LoadAsset(SheetSettings.Path);
        if (settings == null) return;
        foreach (string name in settings.sheets)
            if (BundleLoader.LoadEEData(SheetSettings.PathOf(name)).Exists(out Sheet sheet)) Add(sheet);
    }

    void Add(Sheet sheet)
    {
        sheet.OnLoaded();
        sheets[sheet.rowType] = sheet;
        // The key column must be a non-public field declared in the row class itself; First throws
        // when none is marked.
        FieldInfo key = sheet.rowType.GetFields(BindingFlags.Instance | BindingFlags.NonPublic).First(f => f.IsDefined(typeof(SheetKeyAttribute)));
        for (int i = 0; i < sheet.GetDataCount(); i++) rows[(sheet.rowType, key.GetValue(sheet.GetData(i)))] = sheet.GetData(i);
    }

    /// <summary>Null when there is no such row.</summary>
    public T Get<T>(object key) where T : SheetRow => (T)rows.GetValueOrDefault((typeof(T), key));

    /// <summary>In the sheet's order.</summary>
    public List<T> GetList<T>() where T : SheetRow =>
        sheets.TryGetValue(typeof(T), out Sheet sheet) ? [.. Enumerable.Range(0, sheet.GetDataCount()).Select(i => (T)sheet.GetData(i))] : new();
}
