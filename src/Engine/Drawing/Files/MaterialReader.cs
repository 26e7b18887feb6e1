/*
 * Builds a Material from a content node. Read picks the shader first, since the material is made
 * with it, then lets Set store the values before it turns on keywords and sets the queue. Set
 * judges by the form of a value, not by its name, which setter gets it.
 */
using System.IO;

namespace Engine;

/// <summary>
/// Reads ".mat" files: <c>shader</c> by name or file (the clean lit one), <c>values</c> by name, <c>keywords</c> and <c>queue</c>. A value
/// is a number, a colour, four numbers or a picture.
/// </summary>
sealed class MaterialReader : AssetReader
{
    public override string ending => ".mat";

    public override EngineObject Read(AssetSource source)
    {
        ContentNode node = source.node, shader = node["shader"];
        var material = new Material(!shader.exists ? Shader.lit : shader.text.EndsWith(".shader", StringComparison.Ordinal) ? source.Find<Shader>(shader) : Shader.Find(shader.text)) { name = Path.GetFileNameWithoutExtension(source.path) };
        // A shader that isn't found is reported, not thrown, so values, keywords and queue are
        // still read.
        if (material.shader == null && shader.exists) 
            source.fault((shader.where.Length > 0 ? shader.where : source.path) + ": there is no shader '" + shader.text + "'; the clean lit one draws in its place");
        foreach ((string name, ContentNode value) in node["values"].items) Set(material, name, value, source);
        foreach ((_, ContentNode keyword) in node["keywords"].items) material.EnableKeyword(keyword.Text());
        // Without a written queue the material keeps the one it has.
        if (node["queue"].exists) material.renderQueue = node["queue"].Int();
        return material;
    }

    /// <summary>
    /// The order of the tests decides: a palette name or colour wins, then a text with '/' is
    /// looked up as a texture, and what is left must be a number.
    /// </summary>
    static void Set(Material material, string name, ContentNode value, AssetSource source)
    {
        if (value.text is null)
        {
            // Missing numbers are filled up with 0, the fourth with 1: two numbers 2 and 3 arrive
            // as (2, 3, 0, 1).
            float[] v = value.Floats();
            material.SetVector(name, new Vector4(v[0], v.Length > 1 ? v[1] : 0, v.Length > 2 ? v[2] : 0, v.Length > 3 ? v[3] : 1));
        }
        else if (Palette.TryGet(value.text, out Color color) || Color.TryParse(value.text, out color)) material.SetColor(name, color);
        else if (value.text.Contains('/')) material.SetTexture(name, source.Find<Texture>(value));
        else material.SetFloat(name, value.Float());
    }
}
