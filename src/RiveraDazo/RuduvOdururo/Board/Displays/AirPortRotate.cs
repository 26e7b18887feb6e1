namespace RuduvOdururoEnter;

/// <summary>A stand that turns, with the hero's gun on it.</summary>
public class AirPortRotate : Component
{
    /// <summary>Degrees a second.</summary>
    const float Pace = -15;

    /// <summary>One for each gun.</summary>
    public List<GameObject> planes = new();

    public override void Start() => SelectPlane(AppData.Instance.curTank);
    public override void Update() => transform.Rotate(new Vector3(0, Pace * Clock.deltaTime, 0));

    /// <param name="level">From 1.</param>
    public void SelectPlane(int level) => Outfit.Hold(planes, level);
}
