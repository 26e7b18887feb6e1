namespace DazidAzu;

/// <summary>They hold a car, and fly away once it is let go.</summary>
public class Balloons : Component
{
    public Car car;

    float speed;

    public override void Update()
    {
        if (speed == 0 && car.GetIsKinematic()) return;
        speed += 9 * Clock.deltaTime;
        transform.position += Vector3.up * (speed * Clock.deltaTime);
        if (speed > 40) gameObject.SetActive(false);
    }
}
