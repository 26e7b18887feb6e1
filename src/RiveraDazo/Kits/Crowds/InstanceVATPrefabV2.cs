namespace InstancedVAT;

/// <summary>A template whose points move as they were baked into a picture.</summary>
public class InstanceVATPrefabV2 : InstancePrefabV2
{
    /// <summary>The shader has room for so many.</summary>
    public const int MAX_CLIP_NUM_PER_PREFAB = 20;

    public int boneCount;

    /// <summary>What new copies play.</summary>
    public int defaultStateNameHash;
    public List<StateInfoV2> states = new();
    public List<ClipInfoV2> clips = new();

    /// <summary>The clips, for the shader: first row, seconds, 1 when it goes round, frames a second.</summary>
    public override Vector4[] PerPrefabData
    {
        get
        {
            if (_perPrefabData is { Length: > 0 }) return _perPrefabData;
            if (clips.Count > MAX_CLIP_NUM_PER_PREFAB) throw new InvalidOperationException(name + " has " + clips.Count + " clips; there may be " + MAX_CLIP_NUM_PER_PREFAB);
            _perPrefabData = new Vector4[MAX_CLIP_NUM_PER_PREFAB];
            for (int i = 0; i < clips.Count; i++) _perPrefabData[i] = new Vector4(clips[i].offsetRows, clips[i].durationTime, clips[i].isLooping ? 1 : 0, clips[i].fps);
            return _perPrefabData;
        }
    }

    public override void CopyPropertiesFrom(InstancePrefabV2 from)
    {
        base.CopyPropertiesFrom(from);
        if (from is InstanceVATPrefabV2 moved) (boneCount, defaultStateNameHash, states, clips) = (moved.boneCount, moved.defaultStateNameHash, [.. moved.states], [.. moved.clips]);
    }
}
