/*
 * Hands the sprite's uv rectangle to the shader as x, y, width and height, once at the start.
 * After a change of sprite, SetData has to run again.
 */
namespace Render;

/// <summary>Tells a sprite's shader which part of the texture the sprite is.</summary>
[ScriptSlots]
public class SpriteUVTranslate : Component
{
    public SpriteRenderer m_SpriteRenderer;
    public string m_PropertyName = "_Rect";

    public override void Start() => SetData();

    public void SetData()
    {
        if (m_SpriteRenderer == null) m_SpriteRenderer = GetComponent<SpriteRenderer>();
        Rect part = m_SpriteRenderer.sprite.uv;
        var values = new MaterialBlock();
        // Read first, so that setting the block keeps its other values.
        m_SpriteRenderer.GetBlock(values);
        values.SetVector(m_PropertyName, new Vector4(part.x, part.y, part.width, part.height));
        m_SpriteRenderer.SetBlock(values);
    }
}
