namespace Ostrel.Base;

[ScriptSlots]
public static class UtilityTool
{
    const int MostNames = 20000;

    public static DateTime startTime = DateTime.UtcNow;

    /// <summary>Filled by scripts: a text by its number.</summary>
    public static Func<int, string> GetLanguage;
    public static Func<bool> HasNotchScreen;

    /// <summary>How long the texts are the same from their start, and from their end plus one.</summary>
    static (int begin, int end) Shared(IReadOnlyList<string> texts)
    {
        string first = texts[0];
        int shortest = texts.Min(t => t.Length), begin = 0, end = 0;
        while (begin < shortest && texts.All(t => t[begin] == first[begin])) begin++;
        if (begin == shortest) begin = 0;
        while (end < shortest && texts.All(t => t[^(end + 1)] == first[^(end + 1)])) end++;
        return (begin, end == shortest ? 0 : end + 1);
    }

    /// <summary>The text without its shared beginning and end; null when they overlap.</summary>
    static string Middle(string text, int begin, int end)
    {
        int length = text.Length - begin - end + 1;
        return length < 0 || begin + length > text.Length ? null : text.Substring(begin, length);
    }

    /// <summary>Where two texts differ.</summary>
    /// <returns>The length of their common beginning. Kept: -1 also when the common end is shorter than that.</returns>
    public static int GetDiffStr(string a, string b, out string d1, out string d2)
    {
        d1 = d2 = "";
        if (a == b) return -1;
        (int begin, int end) = Shared([a, b]);
        string m1 = Middle(a, begin, end), m2 = Middle(b, begin, end);
        if (m1 is null || m2 is null) return -1;
        (d1, d2) = (m1, m2);
        Log.Info(string.Format("GetDiffStr:{0},{1},{2},{3},{4}", a, b, d1, d2, begin));
        return end < begin ? -1 : begin;
    }

    public static void GetDiffStrs(List<string> list, out List<string> parts)
    {
        parts = new List<string>(list);
        if (list.Count == 0 || list.Min(t => t.Length) == 0) return;
        (int begin, int end) = Shared(list);
        List<string> middles = list.ConvertAll(t => Middle(t, begin, end));
        if (!middles.Contains(null)) parts = middles;
    }

    /// <summary>The names from a root down to an object: "A/B/C".</summary>
    public static string CopyPathTo(GameObject o, GameObject root = null)
    {
        Transform top = root == null ? o.transform.root : root.transform;
        string path = "";
        int names = 0;
        for (Transform t = o.transform; t != null && names++ < MostNames; t = t.parent)
        {
            path = t.name + "/" + path;
            if (t == top) break;
        }
        return path.TrimEnd('/');
    }

    /// <summary>Milliseconds since the first use; stays at its highest value after 24 days.</summary>
    public static int GetTickCount() => (int)Math.Min(int.MaxValue, (DateTime.UtcNow - startTime).TotalMilliseconds);
}
