namespace RiveraDazo.Kits;

/// <summary>The control beside it also hears the second finger and all further ones: for a slider and buttons that are held at once.</summary>
public class FurtherFingers : Component
{
    readonly PointerEvent touch = new();
    readonly List<PointerHit> hits = new();

    /// <summary>The finger that holds it; 0: none but perhaps the first, whom the interface serves itself.</summary>
    int holder;

    public override void OnDisable() => LetGo();

    public override void Update()
    {
        bool isHeld = false;
        for (int i = 0; i < Input.touchCount; i++)
        {
            Touch finger = Input.GetTouch(i);
            if (finger.fingerId == 0) continue;
            if (holder == 0 && finger.phase == TouchPhase.Began && IsOn(finger.position))
            {
                holder = finger.fingerId;
                Tell(finger, static (part, e) => part.OnPointerDown(e));
            }
            if (finger.fingerId != holder) continue;
            if (finger.phase == TouchPhase.Moved) Tell(finger, static (part, e) => part.OnDrag(e));
            isHeld = finger.phase is not (TouchPhase.Ended or TouchPhase.Canceled);
        }
        if (!isHeld) LetGo();
    }

    /// <summary>Whether a touch there meets this control, and no other one that lies on it.</summary>
    bool IsOn(Vector2 point)
    {
        EventSystem.current.RaycastAll(new PointerEvent { position = point }, hits);
        return hits.Count > 0 && hits[0].gameObject.transform.IsChildOf(transform);
    }

    void LetGo()
    {
        if (holder == 0) return;
        holder = 0;
        Tell(new Touch { position = touch.position }, static (part, e) => part.OnPointerUp(e));
    }

    void Tell(Touch finger, Action<Component, PointerEvent> call)
    {
        touch.position = finger.position;
        foreach (Component part in GetComponents<Component>())
            if (part != this) call(part, touch);
    }
}
