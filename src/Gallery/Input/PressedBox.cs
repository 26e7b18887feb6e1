/*
 * Mouse messages reach Change with the new held and over flags; it stores both, notes the event
 * with the demo and recolours the box. The demo field must be set before the first message, as
 * PressAndDrag does right after adding the component.
 */
namespace Gallery;

/// <summary>Red while held, blue while the pointer is over it; a drag turns it.</summary>
public sealed class PressedBox : Component
{
    static readonly Color idle = new(0.45f, 0.75f, 0.5f), touched = new(0.35f, 0.6f, 0.9f), pressed = new(0.9f, 0.35f, 0.3f);

    internal PressAndDrag demo;
    bool held, over;

    public override void Start() => Show();
    public override void OnMouseDown() => Change("down", isHeld: true, over);
    public override void OnMouseDrag() => transform.Rotate(0, -Input.GetAxis("Mouse X") * 3, 0);
    public override void OnMouseUp() => Change("up", isHeld: false, over);
    public override void OnMouseUpAsButton() => demo.Note("box click");
    public override void OnMouseEnter() => Change("enter", held, isOver: true);
    public override void OnMouseExit() => Change("exit", held, isOver: false);

    public override void Update()
    {
        // Runs on any release of the left button, even away from the box, so the list shows how
        // the mouse messages and Update follow one another.
        if (Input.GetMouseButtonUp(0)) demo.Note("box update after the release");
    }

    void Change(string what, bool isHeld, bool isOver)
    {
        (held, over) = (isHeld, isOver);
        demo.Note("box " + what);
        Show();
    }

    /// <summary>
    /// Held wins over hover, so a drag off the box stays red until the release.
    /// </summary>
    void Show() => GetComponent<MeshRenderer>().material.color = held ? pressed : over ? touched : idle;
}
