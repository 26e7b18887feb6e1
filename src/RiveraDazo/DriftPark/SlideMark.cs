namespace DriftPark;

/// <summary>Goes on where the arrows of the way end: how the car slides, and where it will stand.</summary>
public class SlideMark : Component
{
    public LineRenderer way, slide;

    /// <summary>As large as a car.</summary>
    public Transform place;

    public void Show(Vector3 end, float yaw, float drag)
    {
        (Vector3 rest, float turned) = DriftWay.Rest(end, yaw, drag);
        slide.points.Clear();
        slide.points.AddRange([end, rest]);
        place.position = rest;
        place.eulerAngles = new Vector3(0, turned, 0);
    }

    public override void LateUpdate()
    {
        slide.enabled = way.enabled;
        place.gameObject.SetActive(way.enabled);
    }
}
