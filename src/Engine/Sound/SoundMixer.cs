namespace Engine;

/// <summary>A tree of groups that sounds run through, with named volumes that the client sets.</summary>
public sealed class SoundMixer : EngineObject
{
    readonly List<SoundGroup> all = new();
    readonly Dictionary<string, SoundGroup> exposed = new();

    public SoundMixer() => SoundMix.Add(this);

    /// <summary>Parents before their children.</summary>
    public IReadOnlyList<SoundGroup> groups => all;

    public SoundGroup AddGroup(string name, SoundGroup parent = null)
    {
        var group = new SoundGroup(this, parent, name);
        lock (SoundMix.gate) all.Add(group);
        return group;
    }

    /// <summary>Gives the volume of a group a name.</summary>
    public void Expose(string name, SoundGroup group, float decibels = 0)
    {
        exposed[name] = group;
        group.decibels = decibels;
    }

    public IReadOnlyCollection<string> exposedNames => exposed.Keys;

    /// <summary>Every group whose path contains the text, parents first.</summary>
    public SoundGroup[] FindGroups(string path) => [.. all.FindAll(g => g.path.Contains(path, StringComparison.Ordinal))];

    /// <summary>Sets a named volume in decibels. False when there is none of this name.</summary>
    public bool SetFloat(string name, float decibels)
    {
        if (!exposed.TryGetValue(name, out SoundGroup group)) return false;
        if (PlayScope.MayWrite) group.decibels = decibels;
        return true;
    }

    public bool GetFloat(string name, out float decibels)
    {
        bool found = exposed.TryGetValue(name, out SoundGroup group);
        decibels = found ? group.decibels : 0;
        return found;
    }

    protected internal override void Release() => SoundMix.Remove(this);
}
