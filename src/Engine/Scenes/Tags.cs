/*
 * Holds the known tag names: the common ones, plus what Add brings in until Reset cuts the set
 * back. Checked only warns of an unknown tag and still returns it, so an object may carry a tag
 * for which Exists is false.
 */
namespace Engine;

/// <summary>The tags that objects may carry.</summary>
public static class Tags
{
    public const string Untagged = "Untagged";

    static readonly string[] common = [Untagged, "Player", "MainCamera", "Finish", "Respawn", "GameController", "EditorOnly"];
    static readonly HashSet<string> known = new(common);

    internal static void Add(IEnumerable<string> names) => known.UnionWith(names);
    internal static void Reset() => known.IntersectWith(common);
    public static bool Exists(string tag) => known.Contains(tag);
    internal static IReadOnlyCollection<string> all => known;

    internal static string Checked(string tag, GameObject o)
    {
        if (string.IsNullOrEmpty(tag)) return Untagged;
        if (!known.Contains(tag)) Log.Warning("'" + o.name + "' gets the tag '" + tag + "', which the names table does not list");
        return tag;
    }
}
