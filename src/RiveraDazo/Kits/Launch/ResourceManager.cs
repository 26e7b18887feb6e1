using System.IO;

namespace RiveraDazo.Kits.Launch;

/// <summary>Built-in resources by short names. The text resource "ResMap" lists them, a line each: <c>name=path</c>.</summary>
public class ResourceManager<TCopy> : Component where TCopy : ILaunchCopy
{
    static Dictionary<string, string> dic;

    /// <exception cref="InvalidDataException">A line can't be used. The names before it can.</exception>
    public static void TxtLoadDic()
    {
        dic = new();
        var map = Resources.Load<TextAsset>("ResMap");
        if (map == null) throw new FileNotFoundException("There is no text resource 'ResMap'");
        using var lines = new StringReader(map.text);
        while (lines.ReadLine() is { } line)
        {
            string[] parts = line.Split('=');
            if (parts.Length < 2) throw new InvalidDataException("ResMap: '" + line + "' has no path; write it like name=path");
            if (!dic.TryAdd(parts[0], parts[1])) throw new InvalidDataException("ResMap: '" + parts[0] + "' stands twice");
        }
    }

    /// <returns>The path; null for an unknown name.</returns>
    public static string GetValue(string name)
    {
        if (dic is null) TxtLoadDic();
        return dic.GetValueOrDefault(name);
    }

    public static T Load<T>(string name) where T : EngineObject => Resources.Load<T>(GetValue(name));
}
