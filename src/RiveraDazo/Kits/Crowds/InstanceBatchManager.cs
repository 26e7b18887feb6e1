/*
 * Ties each handle to the batch that holds its copy and passes requests on to that batch. Batches
 * lie in lists by mesh and material; within a list they differ in layer or shadows, or stand side
 * by side because one was full. AddInstance and SetMaterial look for a batch with room and
 * otherwise make one of the class listed for the shader, while RemoveInstance also joins batches
 * that fit together. Update first sets up the batches with active copies and then renders them.
 */
using System.Reflection;
using RiveraDazo.lib_Fendral.Vorrik;

namespace InstancedVAT;

/// <summary>
/// Draws many copies of templates in few calls. A copy is known by any object of its user's; what is asked of an unknown one
/// does nothing. Copies with the same mesh, material, layer and shadows share batches.
/// </summary>
public partial class InstanceBatchManager : VorqMonoSingleton<InstanceBatchManager>
{
    /// <summary>
    /// AddInstance makes a batch from a template, SetMaterial from a mesh and a material, so a
    /// class listed here needs a public constructor of each kind. A shader that is not listed is
    /// refused with an error.
    /// </summary>
    static readonly Dictionary<string, Type> s_shaderName2BatchType = new()
    {
        ["BattleRole_VAT"] = typeof(InstanceVATBatch_BattleRole),
        ["Mobile/Diffuse_VAT"] = typeof(InstanceVATBatch),
        ["Game/Unlit_Tex_Stencil_Transparent_Instanced"] = typeof(InstanceBatch),
        ["RiveraDazo/ruvezuzezir/Bullet_AlphaBlend_Instanced"] = typeof(InstanceBatch),
    };

    /// <summary>
    /// The ids only choose the list. Layer and shadows are not in the key, and a batch has room for
    /// MaxInstanceNum copies, so one list can hold several batches.
    /// </summary>
    readonly Dictionary<(int mesh, int material), List<InstanceBatch>> _instanceBatches = new();
    /// <summary>
    /// Must name the batch that really holds the copy. Whoever adds, removes, moves or merges
    /// copies has to change it too, or later calls go to the wrong batch.
    /// </summary>
    readonly Dictionary<object, InstanceBatch> _handle2Batch = new();
    readonly List<object> _objectBuffer = new();

    internal IEnumerable<InstanceBatch> batches => _instanceBatches.Values.SelectMany(static list => list);

    static int Number(EngineObject thing) => thing == null ? 0 : thing.instanceId;

    List<InstanceBatch> Batches(Mesh mesh, Material material)
    {
        // Asking is enough to leave an empty list behind, for instance when no batch can be made
        // afterwards; _Setup drops such lists.
        var key = (Number(mesh), Number(material));
        if (!_instanceBatches.TryGetValue(key, out List<InstanceBatch> batches)) _instanceBatches[key] = batches = new();
        return batches;
    }

    static bool Match(InstanceBatch batch, int layer, ShadowCasting shadows, bool receiveShadows) =>
        batch.Layer == layer && batch.ShadowCastingMode == shadows && batch.ReceiveShadows == receiveShadows;

    static InstanceBatch FindRoom(List<InstanceBatch> batches, int layer, ShadowCasting shadows, bool receiveShadows) =>
        batches.Find(b => b.InstanceCount < b.MaxInstanceNum && Match(b, layer, shadows, receiveShadows));

    static bool IsSupported(Material material)
    {
        if (material.shader != null) return true;
        Log.Error("当前显卡不支持shader: " + material.name);
        return false;
    }

    static Type TypeFor(Material material)
    {
        if (s_shaderName2BatchType.TryGetValue(material.shader.name, out Type type)) return type;
        Log.Error("InstanceBatchManager 不支持这种 shader: " + material.shader.name);
        return null;
    }

    /// <returns>Null when the class cannot be made from these; why was logged.</returns>
    static InstanceBatch Create(Type type, string failure, params object[] arguments)
    {
        // The arguments choose the constructor. A plain template with a shader for baked clips
        // fits none and gives MissingMethodException, while an error thrown inside a constructor
        // comes wrapped, so the reason is in InnerException.
        try { return (InstanceBatch)Activator.CreateInstance(type, arguments); }
        catch (MissingMethodException) { Log.Error(failure); }
        catch (TargetInvocationException e) { Log.Error(failure + ": " + e.InnerException.Message); }
        return null;
    }

    /// <summary>
    /// The layer is taken from the argument; prefab.layer is not read here. The order of the checks
    /// matters, as each later one reads what an earlier one has found to be there.
    /// </summary>
    public void AddInstance(object instanceHandle, bool active, int layer, ShadowCasting shadowCastingMode, bool receiveShadows, InstancePrefabV2 prefab)
    {
        if (_handle2Batch.ContainsKey(instanceHandle)) Log.Error("InstanceBatchManager.AddInstance()不能重复添加同一个对象, hashCode: " + instanceHandle.GetHashCode());
        else if (prefab == null) Log.Error("InstanceBatchManager.AddInstance()的prefab参数为空");
        else if (prefab.material == null) Log.Error("InstanceBatchManager.AddInstance()的prefab.material为空: " + prefab.name);
        else if (IsSupported(prefab.material))
        {
            List<InstanceBatch> batches = Batches(prefab.mesh, prefab.material);
            InstanceBatch batch = FindRoom(batches, layer, shadowCastingMode, receiveShadows);
            if (batch is null)
            {
                if (TypeFor(prefab.material) is not { } type) return;
                batch = Create(type, string.Format("AddInstance()创建 {0} 失败, prefabName: {1}, shaderName: {2}", type, prefab.name, prefab.material.shader.name), prefab, layer, shadowCastingMode, receiveShadows);
                if (batch is null) return;
                batches.Add(batch);
            }
            batch.AddInstance(instanceHandle, active, prefab.rootScale, (int)prefab.objectSpace, prefab.modelToRoot);
            _handle2Batch[instanceHandle] = batch;
        }
    }

    public void RemoveInstance(object instanceHandle) => _RemoveInstance(instanceHandle);

    void _RemoveInstance(object instanceHandle)
    {
        if (!_handle2Batch.Remove(instanceHandle, out InstanceBatch batch)) return;
        batch.RemoveInstance(instanceHandle);
        // An emptied batch stays in its list, where FindRoom can give it to the next copy.
        if (batch.InstanceCount == 0) return;
        // Two that are half empty become one.
        InstanceBatch other = Batches(batch.Mesh, batch.Material).Find(b => b != batch && b.InstanceCount > 0
            && batch.MaxInstanceNum >= b.InstanceCount + batch.InstanceCount && Match(b, batch.Layer, batch.ShadowCastingMode, batch.ReceiveShadows));
        if (other is null) return;
        (InstanceBatch from, InstanceBatch into) = other.ActiveInstanceCount < batch.ActiveInstanceCount ? (other, batch) : (batch, other);
        // The batch with fewer active copies is moved, on a tie the one that has just lost a copy.
        // With room for 100, batches of 60 and 30 join as 90, while 60 and 50 stay apart.
        // MergeWith leaves the moved handles in the buffer, and the map is set right from it.
        into.MergeWith(from, _objectBuffer);
        foreach (object moved in _objectBuffer) _handle2Batch[moved] = into;
        _objectBuffer.Clear();
    }

    /// <summary>
    /// Null for an unknown handle, which turns the calls below into nothing and IsActive into
    /// false.
    /// </summary>
    InstanceBatch Of(object instanceHandle) => _handle2Batch.GetValueOrDefault(instanceHandle);

    public void SetActive(object instanceHandle, bool active) => Of(instanceHandle)?.SetActive(instanceHandle, active);
    public bool IsActive(object instanceHandle) => Of(instanceHandle)?.IsActive(instanceHandle) ?? false;
    public void SetWorldPos(object instanceHandle, Vector3 worldPos) => Of(instanceHandle)?.SetWorldPos(instanceHandle, worldPos);
    public void SetRotation(object instanceHandle, Rotation rotation) => Of(instanceHandle)?.SetRotation(instanceHandle, rotation);
    public void SetScale(object instanceHandle, Vector3 scale) => Of(instanceHandle)?.SetScale(instanceHandle, scale);

    /// <summary>See <see cref="InstanceVATBatch.PlayAnimation"/>.</summary>
    public void PlayAnimation(object instanceHandle, int stateNameHash, float animSpeed, float normalizedTime)
    {
        if (Of(instanceHandle) is not { } batch) return;
        if (batch is InstanceVATBatch animated) animated.PlayAnimation(instanceHandle, stateNameHash, animSpeed, normalizedTime);
        else Log.Error("InstanceBatch 没有动画功能");
    }

    /// <summary>
    /// Does nothing for a copy in a batch without colours, where PlayAnimation logs an error for
    /// one without clips.
    /// </summary>
    public void SetColor(object instanceHandle, float r, float g, float b, float a) => (Of(instanceHandle) as InstanceVATBatch_BattleRole)?.SetColor(instanceHandle, r, g, b, a);

    /// <summary>For all copies in the same batch.</summary>
    public void SetShadowCastingMode(object instanceHandle, ShadowCasting mode)
    {
        // Shadows are not in the key, so the batch can stay in its list. Match reads the new mode
        // from it, and later copies that ask for the old one go to another batch.
        if (Of(instanceHandle) is { } batch) batch.ShadowCastingMode = mode;
    }

    public Material GetMaterial(object instanceHandle) => Of(instanceHandle)?.Material;

    public void SetMaterial(object instanceHandle, Material material)
    {
        if (!IsSupported(material) || Of(instanceHandle) is not { } old || old.Material == material) return;
        List<InstanceBatch> batches = Batches(old.Mesh, material);
        InstanceBatch target = FindRoom(batches, old.Layer, old.ShadowCastingMode, old.ReceiveShadows);
        if (target is null)
        {
            if (TypeFor(material) is not { } type) return;
            target = Create(type, string.Format("SetMaterial()创建 {0} 失败，shaderName: {1}", type, material.shader.name), old.Mesh, material, old.Layer, old.ShadowCastingMode, old.ReceiveShadows);
            if (target is null) return;
            // A batch made from mesh and material knows no clips until it takes them from the old
            // one, so this comes before the copy moves in.
            target.CopyMatchingPropertiesFrom(old);
            batches.Add(target);
        }
        Move(instanceHandle, old, target);
    }

    void Move(object instanceHandle, InstanceBatch from, InstanceBatch to)
    {
        from.MoveInstanceTo(instanceHandle, to);
        _handle2Batch[instanceHandle] = to;
    }

    public override void Update()
    {
        Camera camera = Camera.main;
        // Without a main camera nothing is drawn, and waiting commands stay waiting, since _Setup
        // handles them.
        if (camera == null) return;
        _Setup(camera);
        _RenderInstances();
    }

    void _Setup(Camera mainCamera)
    {
        // The middle of the near plane: a camera at (0, 5, 0) with forward (0, 0, 1) and its near
        // plane at 0.3 gives (0, 5, 0.3).
        Vector3 target = mainCamera.transform.position + mainCamera.nearClipPlane * mainCamera.transform.forward;
        _HandleCommands_AddRenderPass();
        _HandleCommands_SetLayer();
        foreach ((var key, List<InstanceBatch> batches) in _instanceBatches)
        {
            if (batches.Count > 0 && batches[0].Material != null)
            {
                foreach (InstanceBatch batch in batches)
                    if (batch.ActiveInstanceCount > 0) batch.Setup(target);
                continue;
            }
            // The material is gone, and with it all that it showed.
            foreach (InstanceBatch batch in batches) batch.Dispose(handle => _handle2Batch.Remove(handle));
            // On modern .NET, Dictionary.Remove leaves the running foreach valid; adding a key
            // here would break it.
            _instanceBatches.Remove(key);
        }
    }

    void _RenderInstances()
    {
        foreach (List<InstanceBatch> batches in _instanceBatches.Values)
            foreach (InstanceBatch batch in batches)
                if (batch.ActiveInstanceCount > 0) batch.Render();
    }

    public void Clear()
    {
        _settingLayerCommands.Clear();
        _addingRenderPassCommands.Clear();
        // Dispose gets no callback because the whole map of handles is emptied below.
        foreach (List<InstanceBatch> batches in _instanceBatches.Values)
            foreach (InstanceBatch batch in batches) batch.Dispose(null);
        _instanceBatches.Clear();
        _handle2Batch.Clear();
    }

    public override void OnDestroy()
    {
        Clear();
        base.OnDestroy();
    }
}
