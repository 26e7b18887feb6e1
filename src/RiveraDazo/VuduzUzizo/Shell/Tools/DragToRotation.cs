namespace vuskVuduzUzizo.SampleFrame02.Scripts.Activity._2D;

/// <summary>Pressed and dragged around the middle of the screen, it turns its target the same way.</summary>
public class DragToRotation : Component
{
    /// <summary>Half a degree for each pixel, times this.</summary>
    public float speed = 1;
    public Transform target;

    Vector3 lastMousePosition;
    float screenCenterY, screenCenterX;

    public override void Start() => (screenCenterX, screenCenterY) = (Screen.width * 0.5f, Screen.height * 0.5f);
    public override void OnMouseDown() => lastMousePosition = Input.mousePosition;
    public override void OnMouseUp() => lastMousePosition = Input.mousePosition;

    public override void OnMouseDrag()
    {
        Vector3 p = Input.mousePosition;
        if (p == lastMousePosition) return;
        Vector3 moved = (p - lastMousePosition) * (speed * 0.5f);
        float turn = (p.y > screenCenterY ? -moved.x : moved.x) + (p.x < screenCenterX ? -moved.y : moved.y);
        target.eulerAngles += new Vector3(0, 0, turn);
        lastMousePosition = p;
    }
}
