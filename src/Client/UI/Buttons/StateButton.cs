namespace Ostrel.UI;

/// <summary>A button with three looks that scripts set. It clicks also while it is not interactable.</summary>
[ScriptSlots]
public class StateButton : Selectable
{
    [Serializable]
    public class ClickedEvent : BoundEvent;

    public new enum State { Blank, Normal, Selected }

    public ClickedEvent onClick = new();
    public State curState = State.Normal;

    /// <summary>The opacity of the picture in the blank state.</summary>
    public float blankOpacity = 1;

    /// <summary>The scale while it is pressed.</summary>
    public float pressedSize = 1;
    public Sprite selectedSprite;

    // What the present look replaced; below 0 and null: nothing.
    [Stored] float oldOpacity = -1;
    [Stored] Sprite oldSprite;

    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        transform.localScale = new Vector3(pressedSize, pressedSize, pressedSize);
    }

    public override void OnPointerUp(PointerEvent e)
    {
        transform.localScale = Vector3.one;
        base.OnPointerUp(e);
        // A press that became a drag of the list around it is no click.
        if (!e.dragging) onClick.Invoke();
    }

    /// <param name="state">The number of a <see cref="State"/>; its fraction is dropped.</param>
    public void SetState(float state)
    {
        if (oldOpacity >= 0) SetOpacity(oldOpacity);
        oldOpacity = -1;
        if (oldSprite != null) image.sprite = oldSprite;
        oldSprite = null;

        curState = (State)(int)state;
        if (curState == State.Selected && selectedSprite != null)
        {
            oldSprite = image.sprite;
            image.sprite = selectedSprite;
        }
        else if (curState == State.Blank)
        {
            oldOpacity = image.color.a;
            SetOpacity(blankOpacity);
        }
    }

    void SetOpacity(float opacity) => image.color = image.color with { a = opacity };
}
