/*
 * Drives a car by the clock alone, with no input. Start builds the road, the body and four wheel
 * colliders, each with a visible box beside it. Update then sets motor, brakes and steering from
 * the time since the scene loaded and copies each wheel's pose to its box.
 */
namespace Gallery;

/// <summary>A car on springs drives over bumps, goes round a curve and brakes.</summary>
public sealed class LittleCar : Demo
{
    public readonly WheelCollider[] wheels = new WheelCollider[4];
    readonly Transform[] shown = new Transform[4];
    public Body car { get; private set; }

    public override void Start()
    {
        Stage.Light(new Vector3(6, 22, -16), new Vector3(6, 0, 3));
        Stage.Box("floor", "lime", new Vector3(0, -0.5f, 0), new Vector3(60, 1, 60));
        for (int i = 0; i < 4; i++) Stage.Box("bump", "brown", new Vector3(i % 2 * 1.4f - 0.7f, 0, i * 1.5f), new Vector3(1.2f, 0.3f, 0.4f));
        car = Stage.Box("car", "red", new Vector3(0, 1, -5), new Vector3(1.4f, 0.5f, 2.6f)).AddComponent<Body>();
        car.mass = 20;
        for (int i = 0; i < 4; i++)
        {
            var hub = new GameObject("wheel");
            // Even wheels are on the left, odd ones on the right, and the first two in front; the
            // steering in Update relies on that order.
            hub.transform.position = car.position + new Vector3(i % 2 * 1.8f - 0.9f, 0, i < 2 ? 1 : -1);
            hub.transform.SetParent(car.transform);
            wheels[i] = hub.AddComponent<WheelCollider>();
            shown[i] = Stage.Box("shown", "ink", hub.transform.position, new Vector3(0.25f, 0.57f, 0.57f)).transform;
            // The boxes only show the wheels; with colliders they would bump into the car and the
            // road.
            Destroy(shown[i].GetComponent<Collider>());
        }
    }

    public override void Update()
    {
        float time = Clock.timeSinceSceneLoaded;
        for (int i = 0; i < 4; i++)
        {
            // Pulls from second 1 to 4, rolls on, and brakes after 5.5.
            wheels[i].motorTorque = time is > 1 and < 4 ? 6 : 0;
            wheels[i].brakeTorque = time > 5.5f ? 20 : 0;
            if (i < 2) wheels[i].steerAngle = time > 3.5f ? 18 : 0;
            wheels[i].GetPose(out Vector3 position, out Rotation rotation);
            shown[i].SetPose(position, rotation);
        }
    }
}
