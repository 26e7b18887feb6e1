/// <summary>Sets a renderer's own values from scripts, with arguments that they can pass.</summary>
[ScriptSlots]
public class MaterialPropertyBlockHelper
{
    /// <summary>
    /// Scripts keep the block made here and pass it to the setters below. No method here takes a
    /// renderer, so applying the filled block is left to the caller.
    /// </summary>
    public static MaterialBlock CreateMaterialPropertyBlock() => new();
    public static void SetInt(MaterialBlock mpb, string name, int value) => mpb.SetInt(name, value);
    /// <summary>
    /// Only integers can also be set by a numeric id; the other setters look their value up by
    /// name.
    /// </summary>
    public static void SetInt(MaterialBlock mpb, int nameID, int value) => mpb.SetInt(nameID, value);
    public static void SetFloat(MaterialBlock mpb, string name, float value) => mpb.SetFloat(name, value);
    /// <summary>
    /// Vectors are stored with four parts, and the missing ones become 0: x 3 and y 4 give (3, 4,
    /// 0, 0), so a shader that reads z or w finds 0 there.
    /// </summary>
    public static void SetVector(MaterialBlock mpb, string name, float x, float y) => mpb.SetVector(name, new Vector4(x, y, 0, 0));
    public static void SetVector(MaterialBlock mpb, string name, float x, float y, float z) => mpb.SetVector(name, new Vector4(x, y, z, 0));
    public static void SetVector(MaterialBlock mpb, string name, float x, float y, float z, float w) => mpb.SetVector(name, new Vector4(x, y, z, w));
    public static void SetVector(MaterialBlock mpb, string name, Vector2 v) => mpb.SetVector(name, new Vector4(v.x, v.y, 0, 0));
    public static void SetVector(MaterialBlock mpb, string name, Vector3 v) => mpb.SetVector(name, new Vector4(v.x, v.y, v.z, 0));
    public static void SetVector(MaterialBlock mpb, string name, Vector4 v) => mpb.SetVector(name, v);
    public static void SetColor(MaterialBlock mpb, string name, Color color) => mpb.SetColor(name, color);
    public static void SetTexture(MaterialBlock mpb, string name, Texture texture) => mpb.SetTexture(name, texture);
}
