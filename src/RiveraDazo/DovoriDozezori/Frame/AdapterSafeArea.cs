/*
 * Once, at start, turns the screen height outside the safe area into this rectangle's units and
 * lowers the object by that plus downNum; with no such strip it stays put.
 */
namespace DovoriDozezoriEnter;

/// <summary>Moves its object out of a notch's way.</summary>
public class AdapterSafeArea : Component
{
    public float top, downNum = 40;
    public string hasNotchAt = "0";

    public override void Start()
    {
        top = ((Rectangle)transform).rect.width / Screen.width * (Screen.height - Screen.safeArea.height);
        hasNotchAt = top == 0 ? "0" : "1";
        if (top == 0) return;
        Vector3 place = transform.localPosition;
        transform.localPosition = new Vector3(place.x, place.y - top - downNum, 0);
    }
}
