/*
 * Moves its single ring to the pressed point and replays it there.
 */
namespace DrawBreak;

/// <summary>Shows its ring at each press.</summary>
public class UIClickCircleArea : Component
{
    public UIClickCircle clickCircle;
    Rectangle area;

    public override void Start() => area = (Rectangle)transform;

    public override void OnPointerDown(PointerEvent e)
    {
        // The press comes in screen coordinates, while localPosition needs those of a rectangle.
        area.ScreenToLocal(e.position, null, out Vector2 place);
        clickCircle.transform.localPosition = new Vector3(place.x, place.y, 0);
        clickCircle.Show();
    }
}
