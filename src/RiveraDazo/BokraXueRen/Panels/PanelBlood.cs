/*
 * Sets the sprite's width to currentHealth / startingHealth of the width it had at the first call:
 * 1 of 4 shows a quarter, below zero nothing.
 */
namespace BokraXueRen;

/// <summary>The health above a character.</summary>
public class PanelBlood : Component
{
    SpriteRenderer m_render;
    Vector2 m_initSize;

    public void SetLife(DamageReceiver receiver)
    {
        if (m_render == null)
        {
            m_render = GetComponent<SpriteRenderer>();
            m_initSize = m_render.size;
        }
        m_render.size = new Vector2(MathF.Max(0, (float)receiver.currentHealth / receiver.startingHealth) * m_initSize.x, m_initSize.y);
    }
}
