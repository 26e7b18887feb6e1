/*
 * Keeps one flag that a pointer press flips through Select or UnSelect, and both set flag and
 * sprite before they raise their event, so a listener finds the new state in place.
 */
namespace Ostrel.UI;

/// <summary>Each press turns it from unselected to selected or back.</summary>
[ScriptSlots]
public class SelectButton : Selectable
{
    [Serializable]
    public class SelectEvent : BoundEvent;

    [Serializable]
    public class UnSelectEvent : BoundEvent;

    public Sprite selectedSprite, unSelectedSprite;
    [Stored] SelectEvent m_OnSelect = new();
    [Stored] UnSelectEvent m_UnSelect = new();
    bool m_Selected;

    public SelectEvent onSelect { get => m_OnSelect; set => m_OnSelect = value; }
    public UnSelectEvent onUnSelect { get => m_UnSelect; set => m_UnSelect = value; }

    public override void OnPointerDown(PointerEvent e)
    {
        if (!IsInteractable()) return;
        if (m_Selected) UnSelect();
        else Select();
    }

    /// <summary>
    /// Replaces the base method without calling it. It checks nothing itself, so a call while
    /// already selected raises the event again.
    /// </summary>
    public override void Select()
    {
        m_Selected = true;
        image.overrideSprite = selectedSprite;
        m_OnSelect.Invoke();
    }

    public void UnSelect()
    {
        m_Selected = false;
        image.overrideSprite = unSelectedSprite;
        m_UnSelect.Invoke();
    }
}
