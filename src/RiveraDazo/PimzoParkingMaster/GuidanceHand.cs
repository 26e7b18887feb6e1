namespace PimzoParkingMaster;

/// <summary>Shows the first way to draw, again and again, until a car is touched.</summary>
public class GuidanceHand : Component
{
    const float Rest = 0.5f, Seconds = 2;

    /// <summary>Where the way begins and ends. What lies below the start are the corners between.</summary>
    public Transform startPosi, endPosi;
    public Canvas canvas;
    public Rectangle hand;
    public RayHit hit;

    public override void Start()
    {
        Vector3[] way = [.. new[] { startPosi }.Concat(startPosi).Append(endPosi).Select(t => OnCanvas(t.position))];
        hand.position = way[0];
        Tweens.Sequence().Wait(Rest).Append(hand.TweenPath(way[1..], Seconds)).Wait(Rest).Loop(-1).TiedTo(hand);
    }

    /// <summary>Screen points are places on an overlay canvas.</summary>
    static Vector3 OnCanvas(Vector3 place)
    {
        Vector3 point = Camera.main.WorldToScreenPoint(place);
        return new Vector3(point.x, point.y, 0);
    }

    public override void Update()
    {
        if (!Input.GetMouseButton(0) || !Physics.Raycast(Camera.main.ScreenPointToRay(Input.mousePosition), out hit)) return;
        if (hit.collider.tag is "Car1Pos" or "Car2Pos" or "Car3Pos" or "Car4Pos") Destroy(hand.gameObject);
        if (hand == null) enabled = false;
    }
}
