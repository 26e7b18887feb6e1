namespace Ostrel.UI;

/// <summary>Clicks as soon as it is touched. Scripts choose which of its two pictures shows.</summary>
[ScriptSlots]
public class ClickButton : Selectable
{
    [Serializable]
    public class ClickEvent : BoundEvent;

    public Sprite selectedSprite, unSelectedSprite;
    [Stored] ClickEvent m_OnClick = new();

    public ClickEvent onClick { get => m_OnClick; set => m_OnClick = value; }

    public override void OnPointerDown(PointerEvent e)
    {
        if (IsInteractable()) m_OnClick.Invoke();
    }

    public override void Select() => image.overrideSprite = selectedSprite;
    public void UnSelect() => image.overrideSprite = unSelectedSprite;
}
