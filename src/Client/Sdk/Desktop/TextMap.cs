/*
 * Gives phone code a map of strings over a dictionary: put overwrites, and get returns null for a
 * missing key.
 */
namespace Ostrel.Sdk;

[PhoneClass("java.util.HashMap")]
public sealed class TextMap
{
    internal readonly Dictionary<string, string> values = new();

    public void put(string key, string value) => values[key] = value;
    public string get(string key) => values.GetValueOrDefault(key);
    public int size() => values.Count;
}
