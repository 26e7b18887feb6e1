/*
 * Holds one mesh point; the constructor gives it a normal and tangent for a flat, upright element,
 * which a default value would leave at zero.
 */
namespace Engine;

/// <summary>A point of an interface mesh.</summary>
public struct MeshVertex
{
    public Vector3 position, normal;
    public Vector4 tangent;
    public Color32 color;
    public Vector4 uv0, uv1, uv2, uv3;

    public MeshVertex(Vector3 position, Color32 color, Vector4 uv0 = default)
    {
        this.position = position;
        this.color = color;
        this.uv0 = uv0;
        normal = Vector3.back;
        tangent = new Vector4(1, 0, 0, -1);
        uv1 = uv2 = uv3 = default;
    }
}
