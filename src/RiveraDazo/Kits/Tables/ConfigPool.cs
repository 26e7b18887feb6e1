namespace RiveraDazo.Kits;

/// <summary>A game's registry of tables that reads those which its template lists.</summary>
/// <typeparam name="TSelf">The game's own class.</typeparam>
public abstract class ConfigPool<TSelf> : StaticPoolComponent<TSelf>
{
    public List<TextAsset> mConfigObjs = new();

    /// <returns>None for a file that the game does not read.</returns>
    protected abstract IStatic Read(string name, byte[] bytes);

    public override void Awake()
    {
        base.Awake();
        foreach (TextAsset table in mConfigObjs)
            if (Read(table.name, table.bytes) is { } read) Register(read);
    }
}
