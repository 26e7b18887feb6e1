/*
 * Feeds a flow shader: Awake prepares the material once, Update passes on the length, and SetCamp
 * sets the colour on request.
 */
namespace vusk.Vantor;

/// <summary>A line that flows from camp to camp.</summary>
public class Route : Component
{
    static readonly int texture = PropertyName.Id("_MainTex"), speed = PropertyName.Id("_FlowSpeed"), length = PropertyName.Id("_LengthScale"), camp = PropertyName.Id("_CampColor");

    public Material mat;
    public Shader shader;
    public Texture tex;
    /// <summary>
    /// Read only in Awake, so a later change does not reach the shader.
    /// </summary>
    public float flowSpeed = 12;

    /// <summary>Kept for the templates that set them.</summary>
    public float alpha = 1;
    public Color color;
    public float lengthScale;

    public override void Awake()
    {
        var renderer = GetComponent<MeshRenderer>();
        mat = renderer.material;
        if (mat != null) mat.shader = shader;
        else renderer.sharedMaterial = mat = new Material(shader);
        mat.SetTexture(texture, tex);
        mat.SetFloat(speed, flowSpeed);
    }

    public override void Update()
    {
        // Overwritten each frame: a z scale of 5 sends 5, whatever was set before.
        lengthScale = transform.localScale.z;
        mat.SetFloat(length, lengthScale);
    }

    /// <summary>
    /// Needs the material, so Awake must have run or mat must be set.
    /// </summary>
    public void SetCamp(Color color) => mat.SetColor(camp, color);
}
