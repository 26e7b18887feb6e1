namespace Engine;

/// <summary>Numbers for the names of shader values; a number holds for the whole process.</summary>
public static class PropertyName
{
    static readonly Dictionary<string, int> ids = new();
    static readonly List<string> names = new();

    public static int Id(string name)
    {
        lock (ids)
        {
            if (ids.TryGetValue(name, out int id)) return id;
            names.Add(name);
            return ids[name] = names.Count - 1;
        }
    }

    public static string Of(int id) { lock (ids) return names[id]; }
}
