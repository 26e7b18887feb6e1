using System.Globalization;
using System.Text;

namespace Ostrel.Common;

/// <summary>Named settings of the package: how its own bundles are stored.</summary>
[ScriptSlots]
public class ResKey : DataAsset
{
    [Serializable]
    public class KeyValuePair
    {
        public string key;
        public byte[] value;
    }

    public List<KeyValuePair> keys = new();
    [NotStored] public Dictionary<string, string> configs = new();
    static ResKey instance;

    /// <summary>Null when the package has none; the next access looks again.</summary>
    public static ResKey Instance
    {
        get
        {
            if (instance == null) instance = Resources.Load<ResKey>("bconfig");
            return instance;
        }
    }

    public byte[] GetBytes(string key) => keys.Find(k => k.key == key)?.value;

    public string Get(string key)
    {
        if (configs.TryGetValue(key, out string known)) return known;
        byte[] value = GetBytes(key);
        return value is null ? null : configs[key] = Encoding.UTF8.GetString(value);
    }

    public bool GetB(string key) => Get(key) == "1";
    public int GetInt(string key) => int.TryParse(Get(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out int value) ? value : 0;

    /// <summary>Turns every n-th byte over; a second time gives the original.</summary>
    public static void CalContent(byte[] content, int len, int offset)
    {
        if (offset < 1) return;
        for (long i = 0; i < len; i += offset) content[i] = (byte)~content[i];
    }
}
