using System.IO;

namespace StackLadderEnter;

/// <summary>Reads and writes levels: the names of a road's pieces, and a line with name and distance for each item on it.</summary>
public class RoadLoadMgr : Singleton<RoadLoadMgr>
{
    static string Text(string kind, string path, string name)
    {
        string place = kind + "/" + (string.IsNullOrEmpty(path) ? "" : path + "/") + name;
        DataProxy holder = Util.GetChildControl<DataProxy>(StackLadderEnter.Instance.poolGO, place);
        if (holder != null && holder.textAsset != null) return holder.textAsset.text;
        Log.Error("Failed LoadLevel from " + name);
        return null;
    }

    /// <param name="split">Kept: nobody reads it. Blanks and line feeds part the names.</param>
    /// <returns>Null when there is no such level.</returns>
    public List<string> LoadLevel(string path, string name, char split) => Text("Level", path, name) is { } text ? ReadRoad(text) : null;

    public List<ItemData> LoadItem(string path, string name, char split) => Text("Item", path, name) is { } text ? ReadItems(text) : null;

    public static List<string> ReadRoad(string text) => [.. text.Split('\n', ' ')];

    public static List<ItemData> ReadItems(string text) =>
        [.. text.Split('\n').Select(line => line.Split(' ')).Where(parts => parts.Length > 1).Select(parts => new ItemData { name = parts[0], distance = float.TryParse(parts[1], out float at) ? at : 0 })];

    public static string WriteItems(List<ItemData> list) => string.Join('\n', list.Select(item => item.name + " " + item.distance));

    static string Folder(string kind, string path) => Path.Combine(Folders.data, "Resources", kind, path ?? "");

    public void SaveLevel(string path, string name, List<string> list) => Createfile(string.Join(' ', list), Folder("Level", path), name);
    public void SaveItem(string path, string name, List<ItemData> list) => Createfile(WriteItems(list), Folder("Item", path), name);

    public void Createfile(string info, string path, string name)
    {
        Directory.CreateDirectory(path);
        File.WriteAllText(Path.Combine(path, name + ".txt"), info);
    }

    /// <returns>Null when there is no such file.</returns>
    public StreamReader LoadFile(string path, string name)
    {
        string file = Path.Combine(path, name + ".txt");
        if (File.Exists(file)) return File.OpenText(file);
        Log.Error("Not found file " + name + ".txt");
        return null;
    }

    public void CheckFilder(string path) { }
}
