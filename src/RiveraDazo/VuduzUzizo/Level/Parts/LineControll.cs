namespace vuskVuduzUzizo.Scripts;

/// <summary>Draws a line from where a finger goes down to where it is, as long as it is held.</summary>
public class LineControll : Component
{
    /// <summary>Metres, of the line's picture.</summary>
    internal const float LineLength = 5.4f;

    public Transform line;
    [NotStored] public Vector3 start, end;

    internal static Vector3 pointer
    {
        get
        {
            Vector3 at = Utilities.GetWorldMousePos();
            return new Vector3(at.x, at.y, 0);
        }
    }

    public override void OnMouseDown()
    {
        start = end = pointer;
        Utilities2D.VectorStretch(start, end, line, LineLength);
        line.gameObject.SetActive(true);
    }

    public override void OnMouseDrag()
    {
        end = pointer;
        Utilities2D.VectorStretch(start, end, line, LineLength);
    }

    public override void OnMouseUp() => line.gameObject.SetActive(false);
}
