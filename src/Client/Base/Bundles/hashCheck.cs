using System.Globalization;
using System.Text;
using Ostrel.Common;

namespace Ostrel.Base;

/// <summary>
/// The bundles of one version: for each its version folder, engine hash, size, CRC-32 and engine CRC, and tables of marks
/// that say which bundles belong to which game, language and sound set. Several threads may use one list.
/// </summary>
[ScriptSlots]
public partial class hashCheck
{
    const int Version = 0, Hash = 1, Size = 2, Sum = 3, EngineSum = 4;

    public bool isDirty;
    public Dictionary<string, string[]> list, key2mark, mark2list, langkey2mark, langmark2list, audiokey2mark, audiomark2list;

    /// <summary>Carried along and written back.</summary>
    public string[] acc;

    /// <summary>The text the list was read from, before unwanted bundles were taken out.</summary>
    public string file2Json = "";

    /// <summary>Where the source of this list keeps a bundle, and how it is loaded from there.</summary>
    public Func<string, string> pathFunc;
    public HashCheckLoadFunc loadFunc;
    public string name;

    readonly List<string> listKeys = new();
    readonly object m_lockObj = new();

    string Element(string bundle, int index, string otherwise)
    {
        if (string.IsNullOrEmpty(bundle)) return otherwise;
        lock (m_lockObj) return list is not null && list.TryGetValue(bundle, out string[] entry) && entry.Length > index ? entry[index] : otherwise;
    }

    static long Number(string text) => long.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out long value) ? value : 0;

    /// <summary>The engine hash.</summary>
    public string this[string bundle] => Element(bundle, Hash, "");
    public string GetVer(string bundle) => Element(bundle, Version, "current");
    public long GetCheckSum(string bundle) => Number(Element(bundle, Sum, ""));
    public string GetCheckSumStr(string bundle) => Element(bundle, Sum, "0");
    public long GetEngineCrc(string bundle) => Number(Element(bundle, EngineSum, ""));
    public int GetSize(string bundle) => (int)Number(Element(bundle, Size, ""));

    public bool CheckSame(string bundle, string[] entry)
    {
        if (entry is null || GetListKeyContent(bundle) is not { } own) return false;
        return own == entry || own.AsSpan().SequenceEqual(entry);
    }

    public bool Update(string bundle, string[] entry)
    {
        if (string.IsNullOrEmpty(bundle) || entry is null) return false;
        lock (m_lockObj)
        {
            list[bundle] = entry;
            isDirty = true;
        }
        return true;
    }

    public bool Remove(string bundle)
    {
        if (string.IsNullOrEmpty(bundle)) return false;
        lock (m_lockObj)
        {
            list.Remove(bundle);
            isDirty = true;
        }
        return true;
    }

    /// <summary>The same list object at every call, filled anew.</summary>
    public List<string> GetListKeys()
    {
        lock (m_lockObj)
        {
            listKeys.Clear();
            listKeys.AddRange(list.Keys);
        }
        return listKeys;
    }

    /// <summary>A copy of the names, for other threads.</summary>
    internal string[] Names() { lock (m_lockObj) return list?.Keys.ToArray() ?? []; }

    public string[] GetListKeyContent(string bundle)
    {
        if (string.IsNullOrEmpty(bundle)) return null;
        lock (m_lockObj) return list?.GetValueOrDefault(bundle);
    }

    public string ToJson() => ToJson(false);

    internal string ToJson(bool indented) { lock (m_lockObj) return Json.Write(Fields(), indented); }

    /// <summary>The text to save, and from now on the list counts as saved; both in one step.</summary>
    internal string TakeForSaving(bool indented)
    {
        lock (m_lockObj)
        {
            string text = Json.Write(Fields(), indented);
            isDirty = false;
            return text;
        }
    }

    Dictionary<string, object> Fields() => new()
    {
        ["isDirty"] = isDirty, ["list"] = list, ["key2mark"] = key2mark, ["mark2list"] = mark2list, ["langkey2mark"] = langkey2mark,
        ["langmark2list"] = langmark2list, ["audiokey2mark"] = audiokey2mark, ["audiomark2list"] = audiomark2list, ["acc"] = acc,
    };

    public string GetFile2Json() => string.IsNullOrEmpty(file2Json) ? ToJson() : file2Json;
    public byte[] ToBytes() { lock (m_lockObj) return BinaryFormat.Serialize(this); }

    /// <summary>Reads a list and takes out the bundles of games, languages and sounds that were not chosen. Null for a text that is no list.</summary>
    public static hashCheck Parse(string s, string res_key, string ch_res_key, string audio_key)
    {
        if (string.IsNullOrEmpty(s)) return null;
        hashCheck read = null;
        try
        {
            read = Read(s);
            return ChooseMark(read, [res_key, ch_res_key, audio_key]);
        }
        catch (Exception e)
        {
            Log.Warning(string.Format("{0}|{1}", e.Message, e.StackTrace));
            return read;
        }
    }

    static hashCheck Read(string s)
    {
        if (Json.Read(s) is not Dictionary<string, object> map) throw new FormatException("A bundle list must be a JSON object");
        Dictionary<string, string[]> Table(string member) =>
            (map.GetValueOrDefault(member) as Dictionary<string, object>)?.ToDictionary(p => p.Key, p => Texts(p.Value));
        return new hashCheck
        {
            isDirty = map.GetValueOrDefault("isDirty") is true, file2Json = s, acc = map.GetValueOrDefault("acc") is { } acc ? Texts(acc) : null,
            list = Table("list"), key2mark = Table("key2mark"), mark2list = Table("mark2list"), langkey2mark = Table("langkey2mark"),
            langmark2list = Table("langmark2list"), audiokey2mark = Table("audiokey2mark"), audiomark2list = Table("audiomark2list"),
        };
    }

    static string[] Texts(object value) => value is List<object> items
        ? items.ConvertAll(i => Convert.ToString(i, CultureInfo.InvariantCulture)).ToArray()
        : [];

    public static hashCheck Parse(byte[] bs, int index, int size)
    {
        if (bs is null) return null;
        try
        {
            var read = (hashCheck)BinaryFormat.Deserialize(bs, index, size);
            if (read is not null) read.file2Json = read.ToJson();
            return read;
        }
        catch (Exception e)
        {
            Log.Warning(string.Format("{0}|{1}", e.Message, e.StackTrace));
            return null;
        }
    }

    /// <summary>From a text without choosing among its bundles.</summary>
    internal static hashCheck ReadWhole(string s) => Read(s);

    public static implicit operator bool(hashCheck hc) => hc is not null;
}
