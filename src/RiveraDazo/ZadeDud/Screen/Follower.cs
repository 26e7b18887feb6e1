/*
 * Keeps something on the interface at the place where a target in the world appears, shifted by a
 * share of the screen. A subclass calls Bind, which stores the cameras, parent and screen size and
 * places it at once; Update then repeats the placing while there is a target.
 */
namespace RiveraDazo.ZadeDud;

/// <summary>Stands on a canvas of the interface's camera, beside something in the world.</summary>
[ClassOrder(60)]
public abstract class Follower : Component
{
    protected Camera cam { get; private set; }
    protected Camera mainCam { get; private set; }
    protected Transform target { get; private set; }

    /// <summary>In shares of the screen, to the right and up.</summary>
    [NotStored] public Vector2 targetOffset;
    float screenX, screenY;
    Rectangle rectParent;

    protected void Bind(Transform target, Vector2 offset)
    {
        this.target = target;
        (cam, mainCam) = (Managers.cameras.uiCam, Managers.cameras.mainCam);
        rectParent = (Rectangle)transform.parent;
        targetOffset = offset;
        (screenX, screenY) = (Screen.width, Screen.height);
        Update();
    }

    public override void Update() { if (target != null) FollowUnit(target.position, targetOffset); }

    public void FollowUnit(Vector3 pos, Vector2 offset)
    {
        // Two cameras are involved: the world's gives shares of the view, the interface's turns
        // them into pixels. An offset of 0.05 on a width of 1000 adds 50 pixels.
        Vector3 place = cam.ViewportToScreenPoint(mainCam.WorldToViewportPoint(pos));
        if (!rectParent.ScreenToWorld(new Vector2(place.x + offset.x * screenX, place.y + offset.y * screenY), cam, out Vector3 worldPos)) return;
        transform.position = worldPos;
        // Sets the depth to 0 as the parent sees it, whatever the conversion gave.
        Vector3 local = transform.localPosition;
        transform.localPosition = new Vector3(local.x, local.y, 0);
        transform.rotation = Rotation.identity;
    }
}
