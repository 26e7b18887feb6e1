namespace Ostrel.UI;

/// <summary>Hands each click on it to everything that lies beneath.</summary>
[ScriptSlots]
public class UIEventPass : Component
{
    /// <summary>A click is on its way, and must not come back here.</summary>
    bool hasPassedEvent;

    public override void OnPointerClick(PointerEvent e) => PassEvent(e, Callback.OnPointerClick);

    public void PassEvent(PointerEvent e, Callback handler)
    {
        if (hasPassedEvent || EventSystem.current == null) return;
        hasPassedEvent = true;
        var results = new List<PointerHit>();
        EventSystem.current.RaycastAll(e, results);
        foreach (PointerHit hit in results)
            if (hit.gameObject != e.hit.gameObject) EventSystem.Send(hit.gameObject, handler, e);
        hasPassedEvent = false;
    }
}
