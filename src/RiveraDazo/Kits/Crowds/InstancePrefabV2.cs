namespace InstancedVAT;

/// <summary>What many copies are made from: <see cref="InstanceBatchManager"/> draws them together.</summary>
public class InstancePrefabV2 : DataAsset
{
    public Mesh mesh;
    public Material material;
    public int layer;

    /// <summary>Kept with the template; new copies are not turned.</summary>
    public Rotation rootRotation = Rotation.identity;
    public Vector3 rootScale = Vector3.one;
    public CoordinateSpace objectSpace;
    public Matrix modelToRoot = Matrix.identity;

    /// <summary>Made when it is first asked for.</summary>
    protected Vector4[] _perPrefabData;

    /// <summary>What all copies have in common for the shader; null for a plain template.</summary>
    public virtual Vector4[] PerPrefabData => _perPrefabData;

    public InstancePrefabV2 Clone()
    {
        var clone = (InstancePrefabV2)Activator.CreateInstance(GetType());
        clone.CopyPropertiesFrom(this);
        return clone;
    }

    public virtual void CopyPropertiesFrom(InstancePrefabV2 from)
    {
        name = from.name;
        _perPrefabData = from.PerPrefabData;
        (mesh, material, layer, rootRotation, rootScale, objectSpace) = (from.mesh, from.material, from.layer, from.rootRotation, from.rootScale, from.objectSpace);
        if (objectSpace == CoordinateSpace.ModelNode) modelToRoot = from.modelToRoot;
    }
}
