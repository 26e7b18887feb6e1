namespace BrickTower;

/// <summary>Lets a tower's display slide down to where the title and the buttons do not cover it, and hides it once its tower has left the picture.</summary>
public class BelowTitle : Component
{
    /// <summary>Shares of the picture's height: where the title ends, and how far a display slides.</summary>
    const float Title = 0.91f, Most = 0.12f;

    /// <summary>All that is to be seen of the display.</summary>
    public Transform shown;

    public override void LateUpdate()
    {
        Camera eye = CameraManager.instance.main;
        Vector3 at = eye.WorldToViewportPoint(transform.position);
        float above = MathF.Max(at.y - Title, 0);
        shown.gameObject.SetActive(above < Most);
        // The display is turned like the camera, so its own "down" is that of the picture.
        float high = 2 * at.z * MathF.Tan(eye.fieldOfView * MathF.PI / 360);
        shown.localPosition = new Vector3(0, -above * high / transform.lossyScale.y, 0);
    }
}
