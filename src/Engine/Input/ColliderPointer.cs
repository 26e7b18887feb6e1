namespace Engine;

/// <summary>Tells scene objects with colliders what the pointer does on them: the <c>OnMouse...</c> callbacks.</summary>
static class ColliderPointer
{
    static GameObject pressed, over;

    public static void Step()
    {
        GameObject hit = Input.InPicture(Input.mousePosition) ? PointerRays.Find(Input.mousePosition) : null;

        if (Input.GetMouseButtonDown(0))
        {
            pressed = Input.keptFromGames && hit != null && hit.owner is not null ? null : hit;
            Tell(pressed, Callback.OnMouseDown, static (c, _) => c.OnMouseDown());
        }
        // Switched off while pressed: it gets nothing more, even when it comes back.
        if (pressed == null || !pressed.activeInHierarchy) pressed = null;
        if (Input.GetMouseButton(0)) Tell(pressed, Callback.OnMouseDrag, static (c, _) => c.OnMouseDrag());
        else if (Input.GetMouseButtonUp(0))
        {
            GameObject released = pressed;
            pressed = null;
            Tell(released, Callback.OnMouseUp, static (c, _) => c.OnMouseUp());
            if (released == hit && !Input.canceled) Tell(released, Callback.OnMouseUpAsButton, static (c, _) => c.OnMouseUpAsButton());
        }

        // These follow the pointer also while another object is held.
        if (hit != over)
        {
            Tell(over, Callback.OnMouseExit, static (c, _) => c.OnMouseExit());
            over = hit;
            Tell(over, Callback.OnMouseEnter, static (c, _) => c.OnMouseEnter());
        }
        Tell(over, Callback.OnMouseOver, static (c, _) => c.OnMouseOver());
    }

    static void Tell(GameObject o, Callback callback, Action<Component, bool> call)
    {
        if (o != null && o.activeInHierarchy) o.Send(callback, true, call, disabledToo: true);
    }

    internal static void Reset() => pressed = over = null;
}
