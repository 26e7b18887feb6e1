/*
 * Moves its object along local x between nummin and nummax, by frame time.
 */
namespace WanMeiSheJi;

/// <summary>Slides to and fro.</summary>
public class HuaDong : Component
{
    const float Pace = 150;

    public int nummin, nummax;
    public float numspeed = 1;

    public override void Update()
    {
        Vector3 place = transform.localPosition;
        place.x += numspeed * Clock.deltaTime * Pace;
        transform.localPosition = place;
        // Sets the direction instead of flipping it, so an overshoot cannot trap it outside.
        if (place.x > nummax) numspeed = -1;
        else if (place.x < nummin) numspeed = 1;
    }
}
