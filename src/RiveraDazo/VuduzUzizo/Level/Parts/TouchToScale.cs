namespace vuskVuduzUzizo.Scripts;

/// <summary>Two fingers make it larger and smaller, wherever on the screen they are, and one may move it.</summary>
public class TouchToScale : Component
{
    public Vector3 MinScale = Vector3.one, MaxScale = Vector3.one;

    /// <summary>What 100 pixels between the fingers change.</summary>
    public float ScaleFactor = 0.5f;
    public bool enableDrag;

    /// <summary>It has grown, shrunk or moved.</summary>
    public Action ScaleBack;

    /// <summary>From finger to finger in the last frame, in pixels of the screen; -1 when there were not two.</summary>
    [NotStored] public float distance = -1;
    [NotStored] public bool isTouched, onDrag;
    [NotStored] public Vector3 lastMousePos, lastPos;

    public override void Update()
    {
        if (Input.touchCount < 2)
        {
            // The fingers may have been lifted anywhere, and come back with another distance.
            LetGo();
            return;
        }
        float now = Vector2.Distance(Input.GetTouch(0).position, Input.GetTouch(1).position);
        if (distance == -1) (distance, isTouched) = (now, true);
        if (!isTouched) return;
        float step = (now - distance) * ScaleFactor * 0.01f;
        Vector3 size = transform.localScale;
        transform.localScale = new Vector3(Within(size.x + step, MinScale.x, MaxScale.x), Within(size.y + step, MinScale.y, MaxScale.y), 1);
        distance = now;
        // One finger may stay and drag: from here, not from where it went down.
        Hold();
        ScaleBack?.Invoke();
    }

    static float Within(float value, float min, float max) => MathF.Min(MathF.Max(min, value), max);

    void LetGo() => (isTouched, distance) = (false, -1);
    void Hold() => (lastPos, lastMousePos) = (transform.position, Input.mousePosition);

    public override void OnMouseDown()
    {
        if (enabled && enableDrag) Hold();
    }

    public override void OnMouseDrag()
    {
        if (Input.touchCount > 1 || !enabled || !enableDrag) return;
        onDrag = true;
        Vector3 to = lastPos + Utilities.GetWorldMousePos() - Utilities.ScreenToWorldPos(null, lastMousePos);
        transform.position = new Vector3(to.x, to.y, 0);
        ScaleBack?.Invoke();
    }

    public override void OnMouseExit() => LetGo();

    public override void OnMouseUp()
    {
        LetGo();
        onDrag = false;
    }
}
