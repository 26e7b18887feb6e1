namespace DazidAzu;

/// <summary>A surface of water.</summary>
public class Shui : Component
{
    /// <summary>Its shader is used.</summary>
    public Material MatShui;
    public MeshRenderer MeshShui;

    public override void Awake() => MeshShui.sharedMaterial.shader = MatShui.shader;
}
