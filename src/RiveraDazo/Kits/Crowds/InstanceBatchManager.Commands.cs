/*
 * Requests are kept in two dictionaries until their handlers run, because both may have to find or
 * create a batch. A new layer moves the copy to a batch that agrees in mesh, material and shadows;
 * a render pass clones it into a batch with the other material. Each handler empties its
 * dictionary at the end.
 */
namespace InstancedVAT;

// What waits for the next frame.
public partial class InstanceBatchManager
{
    public record struct AddRenderPassCommand(object instanceHandle, Material material, int layer);

    readonly Dictionary<object, int> _settingLayerCommands = new();
    /// <summary>
    /// Keyed by the new pass, not by the source, so one copy can get several passes in a frame.
    /// </summary>
    readonly Dictionary<object, AddRenderPassCommand> _addingRenderPassCommands = new();

    /// <summary>The last call of a frame counts.</summary>
    public void SetLayer(object instanceHandle, int layer) => _settingLayerCommands[instanceHandle] = layer;

    /// <summary>Draws a copy once more with another material, as it stands in the next frame.</summary>
    /// <returns>The handle of the second one. It goes its own ways: what moves the first does not move it.</returns>
    public object AddRenderPass(object instanceHandle, Material material, int layer)
    {
        var pass = new object();
        _addingRenderPassCommands[pass] = new AddRenderPassCommand(instanceHandle, material, layer);
        return pass;
    }

    public void RemoveRenderPass(object renderPassHandle)
    {
        // A pass that still waits has no copy yet, so dropping its command is enough.
        if (!_addingRenderPassCommands.Remove(renderPassHandle)) _RemoveInstance(renderPassHandle);
    }

    void _HandleCommands_SetLayer()
    {
        foreach ((object handle, int layer) in _settingLayerCommands)
        {
            if (Of(handle) is not { } old || old.Layer == layer) continue;
            List<InstanceBatch> batches = Batches(old.Mesh, old.Material);
            InstanceBatch target = FindRoom(batches, layer, old.ShadowCastingMode, old.ReceiveShadows);
            if (target is null)
            {
                // The old batch's own class is used, so that the copy keeps all its vectors when
                // it moves.
                target = Create(old.GetType(), "SetLayer()", old.Mesh, old.Material, layer, old.ShadowCastingMode, old.ReceiveShadows);
                target.CopyMatchingPropertiesFrom(old);
                // CopyMatchingPropertiesFrom has just written the old layer over the new one, so
                // this must come after it.
                target.Layer = layer;
                // Listed at once, so that the next command in this loop can find room here.
                batches.Add(target);
            }
            Move(handle, old, target);
        }
        _settingLayerCommands.Clear();
    }

    void _HandleCommands_AddRenderPass()
    {
        foreach ((object pass, AddRenderPassCommand cmd) in _addingRenderPassCommands)
        {
            // An unsupported material or a source without a batch is passed over silently. A null
            // material goes on to the log below, which needs the source for its mesh name.
            if ((cmd.material != null && !IsSupported(cmd.material)) || Of(cmd.instanceHandle) is not { } source) continue;
            if (cmd.material == null)
            {
                Log.Error("_HandleCommands_AddRenderPass错误, cmd.material == null, meshName: " + source.Mesh.name);
                continue;
            }
            List<InstanceBatch> batches = Batches(source.Mesh, cmd.material);
            InstanceBatch target = FindRoom(batches, cmd.layer, ShadowCasting.Off, false);
            if (target is null)
            {
                if (TypeFor(cmd.material) is not { } type) continue;
                target = Create(type, string.Format("AddRenderPass()创建 {0} 失败，shaderName: {1}", type, cmd.material.shader.name), source.Mesh, cmd.material, cmd.layer, ShadowCasting.Off, false);
                if (target is null) continue;
                // Brings the data common to all copies, but also the source's layer and shadows,
                // which the next line sets back.
                target.CopyMatchingPropertiesFrom(source);
                (target.Layer, target.ShadowCastingMode, target.ReceiveShadows) = (cmd.layer, ShadowCasting.Off, false);
                batches.Add(target);
            }
            // The clone is active only if its source is. It needs its own entry in _handle2Batch,
            // as it is a separate copy from now on.
            target.CloneInstanceToThisBatch(source, cmd.instanceHandle, pass);
            _handle2Batch[pass] = target;
        }
        // Skipped requests go too and are not tried again; their handles then stand for no copy.
        _addingRenderPassCommands.Clear();
    }
}
