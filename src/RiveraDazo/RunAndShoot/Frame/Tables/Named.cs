namespace RunAndShootEnter;

/// <summary>Assets that are found by their names. Of two with one name the later one counts.</summary>
static class Named
{
    public static Dictionary<string, T> Index<T>(List<T> list) where T : EngineObject
    {
        var all = new Dictionary<string, T>();
        foreach (T one in list ?? [])
            if (one != null) all[one.name] = one;
        return all;
    }

    public static T Find<T>(Dictionary<string, T> all, string name, string what = "mode") where T : EngineObject
    {
        if (all.TryGetValue(name ?? "", out T found) && found != null) return found;
        Log.Error("Cannot find " + what + " with name " + name);
        return null;
    }

    /// <summary>It belongs to the caller.</summary>
    public static T Make<T>(Dictionary<string, T> all, string name, string what = "mode") where T : EngineObject =>
        Find(all, name, what).Exists(out T found) ? Copy(found) : null;
}
