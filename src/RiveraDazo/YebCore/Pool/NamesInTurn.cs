namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Pool;

/// <summary>Names to be worked off, the last first. One that was taken back meanwhile is passed over.</summary>
class NamesInTurn
{
    readonly HashSet<string> wanted = new();
    readonly List<string> order = new();

    public void Add(string name)
    {
        if (wanted.Add(name)) order.Add(name);
    }

    public void Remove(string name) => wanted.Remove(name);

    public bool TryTake(out string name)
    {
        while (order.Count > 0)
        {
            name = order[^1];
            order.RemoveAt(order.Count - 1);
            if (wanted.Remove(name)) return true;
        }
        name = null;
        return false;
    }

    public void Clear()
    {
        wanted.Clear();
        order.Clear();
    }
}
