namespace ZorarEve;

/// <summary>The area in which a finger steers.</summary>
public class ImageOnMouseDownAndUp : Component
{
    /// <summary>They hear where on the screen. Nothing raises the one for sliding.</summary>
    [NotStored] public new Action<Vector2> OnMouseDown, OnMouseUp;
    [NotStored] public Action<Vector2> OnMouseSlide;

    public override void OnPointerDown(PointerEvent e) => OnMouseDown?.Invoke(e.position);
    public override void OnPointerUp(PointerEvent e) => OnMouseUp?.Invoke(e.position);
}
