/*
 * Moves an object between its local height at Awake and 10 units above. With numspeed at 1 or -1
 * it covers 10 units a second, so one way takes about a second.
 */
namespace WanMeiSheJi;

/// <summary>Floats up and down.</summary>
public class UpDownAni : Component
{
    const float Pace = 10;

    public float numspeed = 1;
    [NotStored] public float maxy, miny;
    public bool isdon = true;

    public override void Awake()
    {
        miny = transform.localPosition.y;
        maxy = miny + 10;
    }

    public override void Update()
    {
        if (!isdon) return;
        Vector3 place = transform.localPosition;
        place.y += numspeed * Clock.deltaTime * Pace;
        transform.localPosition = place;
        if (place.y > maxy) numspeed = -1;
        else if (place.y < miny) numspeed = 1;
    }
}
