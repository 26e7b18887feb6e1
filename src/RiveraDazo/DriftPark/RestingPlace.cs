namespace DriftPark;

/// <summary>
/// Makes a parking space catch more of a car that comes to rest. One that drives in is caught late, so that it stands in the middle;
/// one that stops early stands between the lines all the same.
/// </summary>
public class RestingPlace : Component
{
    /// <summary>Units a second. What is left of such a slide is less than half a unit.</summary>
    const float Slow = 2;

    /// <summary>Along the slide, from the middle: a car that reaches as far has all its wheels on the space.</summary>
    const float Nearest = -0.6f;

    BoxCollider space;
    Vector3 center, size;
    bool isWide;

    public override void Start()
    {
        space = GetComponent<BoxCollider>();
        (center, size) = (space.center, space.size);
    }

    public override void FixedUpdate()
    {
        DriftParkControllerCar controller = DriftParkControllerCar.Ins;
        bool isSlow = controller.LastCar != null && controller.LastCar.IsTweenEnd && controller.LastCarRb.velocity.magnitude < Slow;
        if (isSlow == isWide) return;
        isWide = isSlow;
        float far = center.x + size.x / 2, near = isWide ? Nearest : center.x - size.x / 2;
        space.center = new Vector3((near + far) / 2, center.y, center.z);
        space.size = new Vector3(far - near, size.y, size.z);
    }
}
