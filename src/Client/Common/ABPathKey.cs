using System.Globalization;

namespace Ostrel.Common;

/// <summary>Under which scrambled paths the package stores its files.</summary>
[ScriptSlots]
public class ABPathKey : DataAsset
{
    [Serializable]
    public class KeyValuePair { public string key, value; }

    public List<KeyValuePair> keys = new();
    [NotStored] public Dictionary<string, string> configs = new();
    static ABPathKey instance;
    static Host searched;

    /// <summary>Looked for once in a run; null when the package stores plain paths.</summary>
    public static ABPathKey Instance
    {
        get
        {
            if (instance != null || searched == Host.current) return instance;
            searched = Host.current;
            instance = Resources.Load<ABPathKey>("garbleABPath");
            if (instance == null) Log.Warning("ABPathKey Init failed!");
            return instance;
        }
    }

    /// <summary>Also asked by the decryption worker.</summary>
    public string Get(string key)
    {
        lock (configs)
        {
            if (configs.TryGetValue(key, out string known)) return known;
            string value = keys.Find(k => k.key == key)?.value;
            return value is null ? null : configs[key] = value;
        }
    }

    public int GetInt(string key) => int.TryParse(Get(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out int value) ? value : 0;
}
