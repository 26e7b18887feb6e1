/*
 * Stores values as texts and turns them back on reading, with each key checked first: a null or
 * empty one throws.
 */
namespace GoodMiner;

/// <summary>Values kept as texts, by keys that are never empty.</summary>
sealed class TextTable(Dictionary<string, string> dic)
{
    public readonly Dictionary<string, string> dic = dic;

    public bool ContainsKey(string key) => dic.ContainsKey(Checked(key));

    /// <returns>Null without one.</returns>
    public string Get(string key) => dic.GetValueOrDefault(Checked(key));

    /// <summary>
    /// A missing key gives the default of T, such as 0 or false; a text that does not fit T throws.
    /// </summary>
    public T Get<T>(string key)
    {
        if (Get(key) is not { } text) return default;
        // Enums need their own way, because Convert.ChangeType cannot make one from a text.
        return typeof(T).IsEnum ? (T)Enum.Parse(typeof(T), text) : (T)Convert.ChangeType(text, typeof(T));
    }

    public void Set<T>(string key, T value) => dic[Checked(key)] = Convert.ToString(value);

    static string Checked(string key)
    {
        ArgumentException.ThrowIfNullOrEmpty(key);
        return key;
    }
}
