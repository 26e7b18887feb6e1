namespace BokraXueRen;

/// <summary>The area for the right hand: the snowman throws as long as it is held.</summary>
public class RAxisInput : Component
{
    public static RAxisInput Instance;

    bool m_down;

    public override void Awake() => Instance = this;

    public override void OnDestroy()
    {
        if (ReferenceEquals(Instance, this)) Instance = null;
    }

    public bool GetDown() => m_down;

    public override void OnPointerDown(PointerEvent e) => m_down = true;
    public override void OnPointerUp(PointerEvent e) => m_down = false;
}
