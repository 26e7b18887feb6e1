/// <summary>Kept with what was baked.</summary>
[Serializable]
public class MeshConfiguration
{
    public string meshName = "";
    public float[] boneIndexes = [];
    public Vector4[] boneMatrixs = [];
}
