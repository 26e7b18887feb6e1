using Ostrel.Base;

namespace Ostrel.Game;

/// <summary>One cell of a grid map.</summary>
[ScriptSlots]
public class MapGrid : Component
{
    /// <summary>An event that stops a walk before the cell; 0 is none.</summary>
    public int eventSid;

    /// <summary>Events that stop a walk on the cell.</summary>
    public int[] autoEventSid = new int[10];

    /// <summary>For scripts to keep.</summary>
    public int eventID;
    public bool isWall;

    /// <summary>Takes the cell and its event.</summary>
    public Action<Transform, int> onTouchItem;

    /// <summary>A pooled marker that scripts put on the cell. It goes back when the cell is switched off.</summary>
    public GameObject m_Selected;

    Vector3 m_LocalScale;
    SpriteRenderer m_Renderer;
    Transform m_ScaleTransform;

    public int ESid { get => eventSid; set => eventSid = value; }
    public int[] AutoSid { get => autoEventSid; set => autoEventSid = value; }
    public int eID { get => eventID; set => eventID = value; }
    public bool IsWall { get => isWall; set => isWall = value; }

    public override void Awake()
    {
        m_ScaleTransform = transform;
        m_Renderer = GetComponent<SpriteRenderer>();
        m_LocalScale = m_ScaleTransform.localScale;
        m_Selected = null;
    }

    public void OnTouched() => onTouchItem?.Invoke(m_ScaleTransform, eventSid);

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
