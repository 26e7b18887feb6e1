/*
 * Gives each copy one more Vector4 that tells the shader which clip it plays, since when and how
 * fast. PlayAnimation looks up the clip by the hash of its state and writes this slot once; after
 * that only the clock moves on. New copies begin with the default state, and copies that come from
 * another batch with clips bring their slot along. A batch made from a template has its clips at
 * once, one made from mesh and material only after CopyMatchingPropertiesFrom.
 */
namespace InstancedVAT;

/// <summary>Copies that play baked clips. The shader finds the frame by clip, start and speed, so a playing one costs nothing.</summary>
public class InstanceVATBatch : InstanceBatch
{
    /// <summary>
    /// The slot lies behind those of the base class, so the offset has to equal the base's
    /// Float4CountPerInstance. It holds clip index, start time and speed in x, y and z; w is left
    /// as it was.
    /// </summary>
    const int FLOAT4_COUNT_OF_THIS_CLASS = 1, FLOAT4_OFFSET_OF_THIS_CLASS = 3;

    /// <summary>In place of 0: a clip that stands still has begun long ago, but not endlessly long.</summary>
    const float Standing = 1e-5f;

    static readonly int AnimTextureName = PropertyName.Id("_AnimTexture"), ClipInfoName = PropertyName.Id("_ClipInfo");

    string _prefabName = "";
    int _defaultStateNameHash;
    List<ClipInfoV2> _clips = new();
    Dictionary<int, int> _stateNameHash2ClipIndex = new();

    public InstanceVATBatch(InstanceVATPrefabV2 prefab, int layer, ShadowCasting shadowCastingMode, bool receiveShadows) : base(prefab, layer, shadowCastingMode, receiveShadows)
    {
        (_prefabName, _defaultStateNameHash, _clips) = (prefab.name, prefab.defaultStateNameHash, prefab.clips);
        // Add throws when two states have the same hash. InstanceBatchManager then logs the
        // failure and makes no batch.
        foreach (StateInfoV2 state in prefab.states) _stateNameHash2ClipIndex.Add(state.stateNameHash, state.clipIndex);
        Material.SetVectorArray(ClipInfoName, _perPrefabData);
    }

    public InstanceVATBatch(Mesh mesh, Material material, int layer, ShadowCasting shadowCastingMode, bool receiveShadows) : base(mesh, material, layer, shadowCastingMode, receiveShadows) { }

    public override int Float4CountPerInstance => base.Float4CountPerInstance + FLOAT4_COUNT_OF_THIS_CLASS;

    public override void CopyMatchingPropertiesFrom(InstanceBatch srcBatch)
    {
        base.CopyMatchingPropertiesFrom(srcBatch);
        if (srcBatch is InstanceVATBatch other)
            (_prefabName, _defaultStateNameHash, _clips, _stateNameHash2ClipIndex) = (other._prefabName, other._defaultStateNameHash, other._clips, new(other._stateNameHash2ClipIndex));
        Texture movements = srcBatch.Material.GetTexture(AnimTextureName);
        if (movements == null)
        {
            Log.Error("贴图丢失" + AnimTextureName);
            return;
        }
        _matProps.SetTexture(AnimTextureName, movements);
        if (_perPrefabData is not null) Material.SetVectorArray(ClipInfoName, _perPrefabData);
    }

    public override bool AddInstance(object instanceHandle, bool active, Vector3 rootScale, int objectSpace, Matrix modelToRoot)
    {
        // The base must take the copy in first, since only then does the handle have an index to
        // play at.
        if (!base.AddInstance(instanceHandle, active, rootScale, objectSpace, modelToRoot)) return false;
        _PlayAnimation(GetInstanceIndex(instanceHandle), _defaultStateNameHash, 1, 0);
        return true;
    }

    /// <param name="instanceHandle">The copy.</param>
    /// <param name="stateNameHash">See <see cref="Animator.Hash"/>.</param>
    /// <param name="animSpeed">1 as it was baked.</param>
    /// <param name="normalizedTime">Where it begins, 0 to 1. Below 0 a clip that plays already goes on where it is.</param>
    public void PlayAnimation(object instanceHandle, int stateNameHash, float animSpeed, float normalizedTime)
    {
        if (GetInstanceIndex(instanceHandle) is >= 0 and var index) _PlayAnimation(index, stateNameHash, animSpeed, normalizedTime);
    }

    void _PlayAnimation(int index, int stateNameHash, float animSpeed, float normalizedTime)
    {
        if (!_stateNameHash2ClipIndex.TryGetValue(stateNameHash, out int clip))
        {
            Log.Error(string.Format("{0} 不包含指定的动画状态，stateNameHash = {1}", _prefabName, stateNameHash));
            return;
        }
        if (normalizedTime >= 0 && animSpeed == 0)
        {
            Log.Error("速度为0的情况下，不能跳转进度");
            return;
        }
        // Comes after the check above, which must still see the 0, and before the divisions below,
        // which could not bear it.
        if (animSpeed == 0) animSpeed = Standing;
        ref Vector4 played = ref Block(index)[FLOAT4_OFFSET_OF_THIS_CLASS];
        float now = Clock.timeSinceSceneLoaded, start = now;
        // The start is put back so that the elapsed time times the speed gives the wanted place.
        // For a clip of 2 seconds, 0.5 at speed 2 and now = 10 give 9.5, and (10 - 9.5) * 2 is 1
        // second, the middle.
        if (normalizedTime >= 0) start -= _clips[clip].durationTime * normalizedTime / animSpeed;
        else if (played.x == clip)
        {
            if (played.z == animSpeed) return;
            // Keeps the place while the speed changes. Begun at 4 with speed 1, a clip has played
            // 6 seconds at 10; for speed 2 the start becomes 7, and (10 - 7) * 2 is again 6.
            start -= played.z * (now - played.y) / animSpeed;
        }
        played = new Vector4(clip, start, animSpeed, played.w);
        _isDataChanged = true;
    }

    protected override bool _MoveInstanceToThisBatch(InstanceBatch fromBatch, int fromIndex, int toIndex)
    {
        if (!base._MoveInstanceToThisBatch(fromBatch, fromIndex, toIndex)) return false;
        // The start time moves along unchanged, so the clip goes on without a jump.
        if (fromBatch is InstanceVATBatch other) Block(toIndex)[FLOAT4_OFFSET_OF_THIS_CLASS] = other.Block(fromIndex)[FLOAT4_OFFSET_OF_THIS_CLASS];
        else _PlayAnimation(toIndex, _defaultStateNameHash, 1, 0);
        return true;
    }
}
