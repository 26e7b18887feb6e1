/*
 * Narrows a bundle list to the chosen marks. One set of tables leads from a key to its marks, the
 * other from a mark to its bundles. ChooseMark collects the marks to keep, with GameKey,
 * LanguageKey and SoundKey letting a stored preference replace the given key, and Drop then
 * removes the bundles of the other marks. The list passed in is changed and returned itself.
 */
namespace Ostrel.Base;

public partial class hashCheck
{
    const string AllMarks = "allmarks";

    /// <summary>Takes out the bundles whose marks none of the keys selects: the game's, the language's and the sound's, then any further ones.</summary>
    public static hashCheck ChooseMark(hashCheck n, string[] keys)
    {
        if (n.key2mark is null) return n;
        // With fewer than two keys the language and sound tables play no part, and their bundles
        // stay.
        if (keys.Length < 2) return ChooseMark(n, keys.Length == 0 ? "" : keys[0]);
        var keep = new HashSet<string>();
        Keep(keep, n.key2mark, n.GameKey(keys[0]));
        if (n.langkey2mark is { Count: > 0 }) Keep(keep, n.langkey2mark, n.LanguageKey(keys[1]));
        if (n.audiokey2mark is { Count: > 0 }) Keep(keep, n.audiokey2mark, n.SoundKey(keys.Length > 2 ? keys[2] : ""));
        for (int i = 1; i < keys.Length; i++)
        {
            string key = keys[i];
            if (string.IsNullOrEmpty(key)) continue;
            // The first table that has the key decides: game, then language, then sound.
            string[] marks = n.key2mark.GetValueOrDefault(key) ?? n.langkey2mark?.GetValueOrDefault(key) ?? n.audiokey2mark?.GetValueOrDefault(key);
            if (marks is { Length: > 0 }) keep.UnionWith(marks);
            else keep.Add(key);
        }
        n.Drop(keep, [n.key2mark, n.langkey2mark, n.audiokey2mark], [n.mark2list, n.langmark2list, n.audiomark2list]);
        return n;
    }

    public static hashCheck ChooseMark(hashCheck n, string key)
    {
        if (n.key2mark is null) return n;
        var keep = new HashSet<string>();
        Keep(keep, n.key2mark, n.GameKey(key));
        n.Drop(keep, [n.key2mark], [n.mark2list]);
        return n;
    }

    static void Keep(HashSet<string> keep, Dictionary<string, string[]> table, string key)
    {
        if (string.IsNullOrEmpty(key)) return;
        // A key without marks counts as a mark itself: if "en" is not in the table, the mark "en"
        // is kept.
        if (table.GetValueOrDefault(key) is { Length: > 0 } marks) keep.UnionWith(marks);
        else keep.Add(key);
    }

    /// <summary>The first key of a table that the player's choice, kept as a preference, names.</summary>
    static string Chosen(Dictionary<string, string[]> table, string prefix)
    {
        // For key "en" and prefix "ch_res_" the preference "ch_res_en" must be 1. Names too long
        // for a language are passed over there.
        foreach (string key in table.Keys)
            if ((prefix != "ch_res_" || Config.IsChResName(key)) && Preferences.GetInt(prefix + key) == 1) return key;
        return null;
    }

    string GameKey(string key)
    {
        // An empty key can still be replaced by a preference here, whereas LanguageKey and
        // SoundKey return before they look at one.
        if (string.IsNullOrEmpty(key)) key = AllMarks;
        if (Chosen(key2mark, "mgame_") is not { } chosen) return key;
        Log.Warning("hook res_key" + key + "to" + chosen);
        Config.HookChResKey = chosen;
        return chosen;
    }

    string LanguageKey(string key)
    {
        if (string.IsNullOrEmpty(key)) return AllMarks;
        if (Chosen(langkey2mark, "ch_res_") is not { } chosen) return key;
        Log.Warning("hook ch_res_key " + Config.HookChResKey + " to " + chosen);
        return chosen;
    }

    string SoundKey(string key) => string.IsNullOrEmpty(key) ? AllMarks : Chosen(audiokey2mark, "audio_") ?? key;

    /// <summary>
    /// Only marks named in a key table can be dropped, so a bundle without such a mark stays. It
    /// takes bundles straight out of the list, so isDirty stays as it was and choosing does not
    /// count as a change to save.
    /// </summary>
    void Drop(HashSet<string> keep, Dictionary<string, string[]>[] keys, Dictionary<string, string[]>[] bundles)
    {
        var dropped = new HashSet<string>();
        foreach (Dictionary<string, string[]> table in keys)
            if (table is not null)
                foreach (string[] marks in table.Values) dropped.UnionWith(marks);
        dropped.ExceptWith(keep);
        foreach (string mark in dropped)
            foreach (Dictionary<string, string[]> table in bundles)
                if (table?.GetValueOrDefault(mark) is { } names)
                    foreach (string bundle in names) list?.Remove(bundle);
    }
}
