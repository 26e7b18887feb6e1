namespace Ostrel.UI;

/// <summary>Stays in its slot while a copy of its picture follows the finger.</summary>
[ScriptSlots]
public class DraggableImage : Draggable
{
    /// <summary>The copy.</summary>
    GameObject m_goReplace;

    public override void AfterBeginDrag(PointerEvent e)
    {
        if (m_goReplace != null) return;
        m_goReplace = new GameObject(name + "_drag_replace", typeof(Image), typeof(CanvasGroup));
        if (TryGetComponent(out Image own))
        {
            var copy = m_goReplace.GetComponent<Image>();
            (copy.sprite, copy.color, copy.keepAspect) = (own.sprite, own.color, true);
            copy.rectangle.sizeDelta = own.rectangle.rect.size;
        }
        Canvas canvas = CanvasAbove();
        if (canvas != null) m_goReplace.transform.SetParent(canvas.transform, false);
        m_goReplace.GetComponent<CanvasGroup>().blocksRaycasts = false;
    }

    public override void AfterDrag(PointerEvent e)
    {
        if (m_goReplace != null) Follow(m_goReplace.transform, e);
    }

    public override void AfterEndDrag(PointerEvent e)
    {
        DropCopy();
        // Scripts may hide it while the copy is on its way.
        gameObject.SetActive(true);
        curDraggable = null;
        // A zone that accepted it does not get it.
        parentToReturnTo = null;
    }

    void DropCopy()
    {
        Destroy(m_goReplace);
        m_goReplace = null;
    }

    /// <summary>Nothing changes places with a picture that never left.</summary>
    public override void AfterDrop(PointerEvent e, Draggable dropped) { }

    public override void OnDisable()
    {
        base.OnDisable();
        DropCopy();
    }
}
