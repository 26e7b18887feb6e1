namespace Ostrel.UI;

/// <summary>
/// A switch that only tells which value it would take. The script that listens sets <see cref="isOn"/> when the change is
/// confirmed.
/// </summary>
[ScriptSlots]
public class PreHeatToggle : Selectable, ICanvasElement
{
    [Serializable]
    public class ToggleEvent : BoundEvent<bool>;

    public enum ToggleTransition { None, Fade }

    const float FadeTime = 0.1f;

    public ToggleTransition toggleTransition = ToggleTransition.Fade;

    /// <summary>The mark that shows only while it is on.</summary>
    public Graphic graphic;

    /// <summary>The knob. It has to stand where the first value belongs, and the switch needs one to work.</summary>
    public Image switchImage;

    /// <summary>The knob's way to the on position, in the world.</summary>
    public Vector3 offset = new(37, 0, 0);
    public ToggleEvent onValueWillChanged = new();
    [Stored] bool m_IsOn;

    public bool isOn { get => m_IsOn; set => Set(value); }

    public void Set(bool value) => Set(value, true);

    /// <param name="value">The new value.</param>
    /// <param name="sendCallback">Kept for callers: setting a value never raises the event.</param>
    public void Set(bool value, bool sendCallback)
    {
        if (value == m_IsOn || switchImage == null) return;
        switchImage.transform.position += value ? offset : -offset;
        m_IsOn = value;
        PlayEffect(toggleTransition == ToggleTransition.None);
    }

    public void PlayEffect(bool instant)
    {
        if (graphic != null) graphic.CrossFadeAlpha(m_IsOn ? 1 : 0, instant ? 0 : FadeTime);
    }

    public override void OnEnable()
    {
        base.OnEnable();
        PlayEffect(true);
    }

    public override void Start() => PlayEffect(true);

    // Repeated here so that scripts can replace it.
    public override void OnDisable() => base.OnDisable();

    /// <summary>An animation that hid or showed the mark has changed the value too.</summary>
    public override void OnDidApplyAnimationProperties()
    {
        if (graphic != null)
        {
            bool hidden = Maths.Approximately(graphic.renderedColor.a, 0);
            if (hidden == m_IsOn)
            {
                m_IsOn = !hidden;
                Set(hidden);
            }
        }
        base.OnDidApplyAnimationProperties();
    }

    public override void OnPointerClick(PointerEvent e)
    {
        if (e.button == PointerEvent.Button.Left) InternalToggle();
    }

    public override void OnSubmit(InterfaceEvent e) => InternalToggle();

    void InternalToggle()
    {
        if (IsActive() && IsInteractable()) onValueWillChanged.Invoke(!m_IsOn);
    }

    public virtual void Rebuild(CanvasStep executing) { }
    public virtual void LayoutComplete() { }
    public virtual void GraphicUpdateComplete() { }
}
