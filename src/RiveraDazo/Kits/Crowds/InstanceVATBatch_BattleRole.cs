/*
 * Adds a Vector4 with the colour behind the animation slot of each copy. A copy begins with the
 * batch's initial colour, SetColor changes it for that copy alone, and a move between batches of
 * this class keeps it. Paint does the writing for all three and marks the data as changed.
 */
namespace InstancedVAT;

/// <summary>The same with a colour for each copy.</summary>
public class InstanceVATBatch_BattleRole : InstanceVATBatch
{
    /// <summary>
    /// Slot 4 follows the animation slot at 3; a slot added to a class below would shift it.
    /// </summary>
    const int FLOAT4_COUNT_OF_THIS_CLASS = 1, FLOAT4_OFFSET_OF_CUSTOM_DATA1 = 4;

    static readonly int _ColorName = PropertyName.Id("_Color");

    /// <summary>What new copies have.</summary>
    Color _initColor;

    public InstanceVATBatch_BattleRole(InstanceVATPrefabV2 prefab, int layer, ShadowCasting shadowCastingMode, bool receiveShadows) : base(prefab, layer, shadowCastingMode, receiveShadows) =>
        _initColor = Material.GetColor(_ColorName);

    public InstanceVATBatch_BattleRole(Mesh mesh, Material material, int layer, ShadowCasting shadowCastingMode, bool receiveShadows) : base(mesh, material, layer, shadowCastingMode, receiveShadows) =>
        _initColor = Material.GetColor(_ColorName);

    public override int Float4CountPerInstance => base.Float4CountPerInstance + FLOAT4_COUNT_OF_THIS_CLASS;

    public override void CopyMatchingPropertiesFrom(InstanceBatch srcBatch)
    {
        base.CopyMatchingPropertiesFrom(srcBatch);
        // Replaces the colour that the constructor read from the new material, so later copies
        // begin like those of the old batch.
        if (srcBatch is InstanceVATBatch_BattleRole other) _initColor = other._initColor;
    }

    public override bool AddInstance(object instanceHandle, bool active, Vector3 rootScale, int objectSpace, Matrix modelToRoot)
    {
        if (!base.AddInstance(instanceHandle, active, rootScale, objectSpace, modelToRoot)) return false;
        Paint(GetInstanceIndex(instanceHandle), _initColor);
        return true;
    }

    public void SetColor(object instanceHandle, float r, float g, float b, float a)
    {
        // An unknown handle has a negative index and is passed over.
        if (GetInstanceIndex(instanceHandle) is >= 0 and var index) Paint(index, new Color(r, g, b, a));
    }

    void Paint(int index, Color color)
    {
        Block(index)[FLOAT4_OFFSET_OF_CUSTOM_DATA1] = color;
        _isDataChanged = true;
    }

    protected override bool _MoveInstanceToThisBatch(InstanceBatch fromBatch, int fromIndex, int toIndex)
    {
        if (!base._MoveInstanceToThisBatch(fromBatch, fromIndex, toIndex)) return false;
        // A copy from a batch without colours has no such slot to read, so it gets the initial
        // one.
        Paint(toIndex, fromBatch is InstanceVATBatch_BattleRole other ? other.Block(fromIndex)[FLOAT4_OFFSET_OF_CUSTOM_DATA1] : _initColor);
        return true;
    }
}
