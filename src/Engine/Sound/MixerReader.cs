namespace Engine;

/// <summary>
/// Reads ".mixer" files: <c>groups</c>, a tree of names; <c>exposed</c>, volumes by name with the path of their group;
/// <c>start</c>, decibels by these names (0).
/// </summary>
sealed class MixerReader : AssetReader
{
    public override string ending => ".mixer";

    public override EngineObject Read(AssetSource source)
    {
        var mixer = new SoundMixer();
        AddGroups(mixer, null, source.node["groups"], source);
        foreach ((string name, ContentNode path) in source.node["exposed"].items)
            mixer.Expose(name, mixer.groups.FirstOrDefault(g => g.path == path.text) ?? throw path.Wrong("the path of a group; write it like Master/SFX"),
                source.node["start"][name].Float());
        return mixer;
    }

    static void AddGroups(SoundMixer mixer, SoundGroup parent, ContentNode tree, AssetSource source)
    {
        foreach ((string name, ContentNode below) in tree.items)
        {
            SoundGroup group = mixer.AddGroup(name, parent);
            source.AddPart(group.path, group);
            AddGroups(mixer, group, below, source);
        }
    }
}
