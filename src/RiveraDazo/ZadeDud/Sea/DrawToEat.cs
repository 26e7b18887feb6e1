/*
 * Pressing sets isStartAim and releasing clears it; in between, each Update turns the pointer's
 * screen position into a world point and rotates the object towards it.
 */
namespace RiveraDazo.ZadeDud;

/// <summary>Kept for the tools: turns its object to the pointer while it is held.</summary>
public class DrawToEat : Component
{
    [NotStored] public Vector2 MousePos;
    [NotStored] public bool isStartAim;

    public override void OnPointerDown(PointerEvent pointer) => isStartAim = true;
    public override void OnPointerUp(PointerEvent pointer) => isStartAim = false;

    public override void Update()
    {
        if (!isStartAim) return;
        MousePos = Managers.cameras.mainCam.ScreenToWorldPoint(new Vector3(Input.mousePosition.x, Input.mousePosition.y, 0));
        lookAtSight();
    }

    public void lookAtSight()
    {
        Vector2 way = MousePos - (Vector2)transform.position;
        // The object's local x axis ends up facing the pointer: a way of (0, 1) gives 90 degrees.
        transform.rotation = Rotation.Euler(0, 0, MathF.Atan2(way.y, way.x) * Maths.ToDegrees);
    }
}
