/// <summary>Limits the detail of a water's shader, wherever that is used.</summary>
public class LightDirectionForWaterHelper : Component
{
    public int shaderLODNum = 500;
    Material material;
    Shader shader;

    public override void Start()
    {
        material = GetComponent<MeshRenderer>().material;
        shader = material.shader;
        if (shader != null) shader.detailLimit = shaderLODNum;
    }
}
