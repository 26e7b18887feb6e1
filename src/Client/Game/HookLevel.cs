using Ostrel.Base;

namespace Ostrel.Game;

/// <summary>A level on the map that can be touched.</summary>
[ScriptSlots]
public class HookLevel : Component
{
    public Action<int> onTouchLevel;
    public Transform m_ScaleTransform;

    /// <summary>A pooled marker that scripts put on the level. It goes back when the level is switched off.</summary>
    public GameObject m_Selected;

    int mLevel;
    SpriteRenderer m_Renderer;

    public int level { get => mLevel; set => mLevel = value; }

    public override void Awake()
    {
        if (m_ScaleTransform != null) m_Renderer = m_ScaleTransform.GetComponent<SpriteRenderer>();
        m_Selected = null;
    }

    public void OnTouched() => onTouchLevel?.Invoke(mLevel);

    public void SetColor(Color c)
    {
        if (m_Renderer != null) m_Renderer.color = c;
    }

    public override void OnDisable()
    {
        if (m_Selected != null) GameObjectPool.Release(m_Selected);
        m_Selected = null;
    }
}
