/// <summary>Two switches that scripts ask for.</summary>
public class BConfig
{
    static BConfig _instance;
    readonly Dictionary<string, bool> cDic = new() { ["IsSMCombineOn"] = true, ["IsOfflineOn"] = true };

    /// <summary>
    /// Built on the first request and then kept, so the table is filled once and shared by later
    /// callers.
    /// </summary>
    public static BConfig Instance => _instance ??= new BConfig();

    public bool this[string name] => GetConfig(name);

    /// <summary>
    /// An unknown name yields false, the default that GetValueOrDefault falls back to; a null name
    /// throws.
    /// </summary>
    public bool GetConfig(string name) => cDic.GetValueOrDefault(name);
}
