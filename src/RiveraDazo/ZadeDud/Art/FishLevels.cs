namespace Art;

/// <summary>What the levels of all three games are written with.</summary>
/// <param name="folder">Of the game, below the content root.</param>
/// <param name="game">Its number in the main table.</param>
public abstract class FishLevels(string folder, int game) : Generator
{
    protected GeneratedFile Text(string name, string text) => new(folder + name, text);

    /// <summary>A reference to one of its files.</summary>
    protected string Asset(string name) => "{_realRefer: " + folder + name + "}";

    protected static string Table<T>(IEnumerable<(int key, T value)> entries) => "{keyData: [" + string.Join(", ", entries.Select(e => e.key)) + "], valueData: [" + string.Join(", ", entries.Select(e => e.value)) + "]}";

    protected string LevelTable(int[] numbers) => Table(numbers.Select(n => (n, folder + "level" + n + ".prefab")));

    /// <summary>Which game each level plays.</summary>
    protected GeneratedFile MainTable(int[] numbers) => Text("main.csv", "Game and level for each level\nid,game,level\n" + string.Concat(numbers.Select(n => $"{n},{game},{n}\n")));

    protected static T Known<T>(Dictionary<string, T> kinds, string kind) => kinds.TryGetValue(kind, out T found) ? found : throw new FormatException($"'{kind}' is no fish; there are: {string.Join(", ", kinds.Keys)}");
}
