using System.Collections;
using Ostrel.Base;

namespace Ostrel.Game;

/// <summary>A thing on the map that can be touched, that pulses once and blinks while it is chosen.</summary>
[ScriptSlots]
public partial class GameItem : Component
{
    public Action<int> onTouchItem;

    /// <summary>The part that pulses.</summary>
    public Transform m_ScaleTransform;

    /// <summary>A pooled marker that scripts put on the item. It goes back when the item is switched off.</summary>
    public GameObject m_Selected;

    int mType;
    float m_ScaleFactor, m_ScaleMax, m_ScaleDelay, m_ColorFactor, m_ColorMin, m_ColorDelay;
    RunningTask m_ScaleCoroutine, m_BlinkCoroutine;
    Vector3 m_LocalScale;
    SpriteRenderer m_Renderer;

    /// <summary>An <see cref="ItemType"/>.</summary>
    public int iType { get => mType; set => mType = value; }

    public override void Awake()
    {
        if (m_ScaleTransform != null)
        {
            m_Renderer = m_ScaleTransform.GetComponent<SpriteRenderer>();
            m_LocalScale = m_ScaleTransform.localScale;
        }
        m_Selected = null;
    }

    public void OnTouched() => onTouchItem?.Invoke(mType);

    public void SetColor(Color c)
    {
        if (m_Renderer != null) m_Renderer.color = c;
    }

    /// <summary>Swells once and goes back.</summary>
    /// <param name="factor">What each step adds to the size or takes from it.</param>
    /// <param name="max">The greatest size; 1 is the usual one.</param>
    /// <param name="delay">Seconds between steps.</param>
    public void StartScaleEffect(float factor, float max, float delay)
    {
        if (m_ScaleTransform == null) return;
        (m_ScaleFactor, m_ScaleMax, m_ScaleDelay) = (factor, max, delay);
        StopTask(m_ScaleCoroutine);
        m_ScaleCoroutine = StartTask(ScaleEffect());
    }

    /// <summary>Blinks until it is called with false.</summary>
    /// <param name="factor">What each step adds to the opacity or takes from it.</param>
    /// <param name="min">The least opacity.</param>
    /// <param name="delay">Seconds between steps.</param>
    public void SetSelected(bool sel, float factor, float min, float delay)
    {
        if (m_Renderer == null) return;
        (m_ColorFactor, m_ColorMin, m_ColorDelay) = (factor, min, delay);
        StopTask(m_BlinkCoroutine);
        if (sel) m_BlinkCoroutine = StartTask(ColorEffect());
        else m_Renderer.color = Color.white;
    }

    public IEnumerator ScaleEffect()
    {
        float scale = 1;
        for (bool rising = true; ;)
        {
            scale += rising ? m_ScaleFactor : -m_ScaleFactor;
            if (rising && scale > m_ScaleMax) (scale, rising) = (m_ScaleMax, false);
            else if (!rising && scale < 1) break;
            m_ScaleTransform.localScale = scale * m_LocalScale;
            yield return Wait.Seconds(m_ScaleDelay);
        }
        m_ScaleTransform.localScale = m_LocalScale;
    }

    public IEnumerator ColorEffect()
    {
        float level = 1;
        for (bool rising = false; ;)
        {
            level += rising ? m_ColorFactor : -m_ColorFactor;
            if (!rising && level < m_ColorMin) (level, rising) = (m_ColorMin, true);
            else if (rising && level > 1) (level, rising) = (1, false);
            Color32 color = m_Renderer.color;
            // Sixteen steps are enough; the lower half of the byte stays.
            color.a = (byte)((int)(level * 15) << 4 | color.a & 0xF);
            m_Renderer.color = color;
            yield return Wait.Seconds(m_ColorDelay);
        }
    }

    public override void OnDisable()
    {
        if (m_Selected != null) GameObjectPool.Release(m_Selected);
        m_Selected = null;
    }
}
