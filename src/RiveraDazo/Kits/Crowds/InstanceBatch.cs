namespace InstancedVAT;

/// <summary>
/// Copies of one mesh with one material, drawn in one call. The active ones come first, so that the shader, which finds what
/// belongs to a copy by its number, sees no others. Whoever uses a copy knows it by an object of his own, its handle.
/// </summary>
public partial class InstanceBatch
{
    public struct InstanceTransformV2
    {
        public Vector3 rootPosition;
        public Rotation rootRotation;
        public Vector3 rootScale;
        public Matrix modelToRoot;

        /// <summary>A <see cref="CoordinateSpace"/>.</summary>
        public int objectSpace;

        /// <summary>Its matrix must be computed anew.</summary>
        public bool isChanged;
    }

    const int MostBytes = 8192, MostInstances = 1023, BytesOfVector = 16;

    /// <summary>Vectors of a copy that this class writes, and where: the rows of its matrix.</summary>
    const int FLOAT4_COUNT_OF_THIS_CLASS = 3, FLOAT4_OFFSET_OF_THIS_CLASS = 0;

    static readonly int InstanceDataName = PropertyName.Id("_InstanceData"), ShadowsName = PropertyName.Id("_CastsShadows"), ReceivesName = PropertyName.Id("_ReceivesShadows");
    static Vector4[] s_Vector4Buffer = new Vector4[16];

    protected readonly MaterialBlock _matProps = new();

    /// <summary>What all copies have in common; may be null.</summary>
    protected Vector4[] _perPrefabData;
    protected readonly Vector4[] _perInstanceData;

    /// <summary>Something in <see cref="_perInstanceData"/> must reach the shader.</summary>
    protected bool _isDataChanged;

    readonly object[] _instanceHandles;
    readonly Dictionary<object, int> _instanceHandle2Index = new();
    readonly InstanceTransformV2[] _transformArray;
    bool _anyTransformChanged;
    Bounds _worldBounds;

    public InstanceBatch(Mesh mesh, Material material, int layer, ShadowCasting shadowCastingMode, bool receiveShadows)
    {
        MaxInstanceNum = Math.Min(MostBytes / (BytesOfVector * Float4CountPerInstance), MostInstances);
        _instanceHandles = new object[MaxInstanceNum];
        _transformArray = new InstanceTransformV2[MaxInstanceNum];
        _perInstanceData = new Vector4[Float4CountPerInstance * MaxInstanceNum];
        (Mesh, Material, Layer, ShadowCastingMode, ReceiveShadows) = (mesh, material, layer, shadowCastingMode, receiveShadows);
    }

    public InstanceBatch(InstancePrefabV2 prefab, int layer, ShadowCasting shadowCastingMode, bool receiveShadows) : this(prefab.mesh, prefab.material, layer, shadowCastingMode, receiveShadows) =>
        _perPrefabData = prefab.PerPrefabData;

    public Mesh Mesh { get; private set; }
    public Material Material { get; set; }
    public int shaderNameHash => Material == null ? 0 : Animator.Hash(Material.shader.name);
    public int Layer { get; set; }
    public ShadowCasting ShadowCastingMode { get; set; }
    public bool ReceiveShadows { get; set; }

    /// <summary>Room for so many. Whoever adds one has looked.</summary>
    public int MaxInstanceNum { get; }
    public int InstanceCount { get; private set; }
    public int ActiveInstanceCount { get; private set; }

    /// <summary>Vectors that each copy has for the shader.</summary>
    public virtual int Float4CountPerInstance => FLOAT4_COUNT_OF_THIS_CLASS;

    public int GetInstanceIndex(object instanceHandle) => _instanceHandle2Index.GetValueOrDefault(instanceHandle, -1);
    protected bool _IsActive(int index) => index < ActiveInstanceCount;
    public bool IsActive(object instanceHandle) => GetInstanceIndex(instanceHandle) is >= 0 and var index && _IsActive(index);

    /// <summary>To read and to write; mark what was changed.</summary>
    public ref InstanceTransformV2 GetTransform(object instanceHandle)
    {
        int index = GetInstanceIndex(instanceHandle);
        if (index < 0) throw new ArgumentException(string.Format("找不到该instanceHandle的记录: {0}", instanceHandle));
        return ref _transformArray[index];
    }

    public void SetWorldPos(object instanceHandle, Vector3 worldPos)
    {
        if (Changed(instanceHandle) is >= 0 and var index) _transformArray[index].rootPosition = worldPos;
    }

    public void SetRotation(object instanceHandle, Rotation rotation)
    {
        if (Changed(instanceHandle) is >= 0 and var index) _transformArray[index].rootRotation = rotation;
    }

    public void SetScale(object instanceHandle, Vector3 scale)
    {
        if (Changed(instanceHandle) is >= 0 and var index) _transformArray[index].rootScale = scale;
    }

    int Changed(object instanceHandle)
    {
        int index = GetInstanceIndex(instanceHandle);
        if (index >= 0) _transformArray[index].isChanged = _anyTransformChanged = true;
        return index;
    }

    /// <summary>Takes over what another batch says of all its copies.</summary>
    public virtual void CopyMatchingPropertiesFrom(InstanceBatch srcBatch)
    {
        (Layer, ShadowCastingMode, ReceiveShadows) = (srcBatch.Layer, srcBatch.ShadowCastingMode, srcBatch.ReceiveShadows);
        _perPrefabData = srcBatch._perPrefabData ?? _perPrefabData;
    }

    /// <summary>Brings everything up to date for the next drawing.</summary>
    /// <param name="cameraTarget">Around here the batch counts as seen.</param>
    public void Setup(Vector3 cameraTarget)
    {
        _worldBounds = new Bounds(cameraTarget, Vector3.one * 1000);
        _matProps.SetFloat(ShadowsName, ShadowCastingMode == ShadowCasting.Off ? 0 : 1);
        _matProps.SetFloat(ReceivesName, ReceiveShadows ? 1 : 0);
        _SetPerInstanceData();
    }

    protected virtual void _SetPerInstanceData()
    {
        if (_anyTransformChanged)
        {
            _anyTransformChanged = false;
            for (int i = 0; i < ActiveInstanceCount; i++)
                if (_transformArray[i].isChanged) Compute(i);
        }
        if (!_isDataChanged) return;
        _isDataChanged = false;
        _matProps.SetVectorArray(InstanceDataName, _perInstanceData);
    }

    void Compute(int index)
    {
        ref InstanceTransformV2 one = ref _transformArray[index];
        one.isChanged = false;
        Matrix placed = Matrix.Pose(one.rootPosition, one.rootRotation, one.rootScale);
        if (one.objectSpace != (int)CoordinateSpace.RootNode) placed *= one.modelToRoot;
        Span<Vector4> rows = Block(index)[FLOAT4_OFFSET_OF_THIS_CLASS..];
        (rows[0], rows[1], rows[2]) = (placed.GetRow(0), placed.GetRow(1), placed.GetRow(2));
        _isDataChanged = true;
    }

    /// <summary>A copy's vectors for the shader.</summary>
    protected Span<Vector4> Block(int index) => _perInstanceData.AsSpan(index * Float4CountPerInstance, Float4CountPerInstance);

    public void Render() => Drawing.DrawInstances(Mesh, 0, Material, ActiveInstanceCount, _matProps, Layer, _worldBounds, ShadowCastingMode);

    /// <param name="onInstanceDestroy">Hears of every copy; may be null.</param>
    public virtual void Dispose(Action<object> onInstanceDestroy)
    {
        _matProps.Clear();
        for (int i = 0; i < InstanceCount; i++) onInstanceDestroy?.Invoke(_instanceHandles[i]);
        Array.Clear(_instanceHandles);
        _instanceHandle2Index.Clear();
        InstanceCount = ActiveInstanceCount = 0;
        (Mesh, Material) = (null, null);
    }
}
