/*
 * Shifts the camera on each frame of a drag so that the world point stored at the press stays
 * under the pointer, within Bounds.
 */
using ZAZIzeves.Scripts.Utils;

namespace ZAZIzeves.MapScripts;

/// <summary>A finger drags the map; its edges stay beyond the screen.</summary>
public class MapCamera : Component
{
    /// <summary>All that there is to see.</summary>
    public Bounds Bounds;
    public Camera Camera;
    Vector3 held;
    bool drags;

    public override void Update()
    {
        if (Input.GetMouseButtonDown(0))
        {
            // A press that begins on the UI leaves the map still until the next press.
            drags = !CanvasExtensions.IsPointerOverUIObject();
            held = Camera.ScreenToWorldPoint(Input.mousePosition);
        }
        if (drags && Input.GetMouseButton(0)) SetPosition(transform.position + held - Camera.ScreenToWorldPoint(Input.mousePosition));
    }

    public void SetPosition(Vector2 position)
    {
        // Half the view's height and width: a size of 5 at aspect 2 gives 5 and 10.
        float high = Camera.orthographicSize, wide = high * Camera.aspect;
        transform.position = new Vector3(Within(position.x, Bounds.min.x + wide, Bounds.max.x - wide), Within(position.y, Bounds.min.y + high, Bounds.max.y - high), transform.position.z);
    }

    /// <summary>
    /// Bounds smaller than the view make least exceed most, which Math.Clamp rejects, so the middle
    /// is taken.
    /// </summary>
    static float Within(float value, float least, float most) => least > most ? (least + most) / 2 : Math.Clamp(value, least, most);
}
