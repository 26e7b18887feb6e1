namespace Engine;

/// <summary>A loaded scene: its name and its root objects, in order.</summary>
public sealed class Scene
{
    internal readonly List<GameObject> list = new();

    internal Scene(string name, int number) { this.name = name; this.number = number; }

    public string name { get; }

    /// <summary>Its place in the numbered list (start-up 0, main 1), or -1.</summary>
    public int number { get; }
    public bool isLoaded { get; internal set; } = true;
    public IReadOnlyList<GameObject> roots => list.ToArray();

    public override string ToString() => name;
}
