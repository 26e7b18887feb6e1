/// <summary>Turns its object once in 3.6 seconds.</summary>
public class Rotate : Component
{
    Vector3 angles;

    public override void Start() => angles = transform.eulerAngles;

    public override void Update()
    {
        angles.y += 100 * Clock.deltaTime;
        transform.eulerAngles = angles;
    }
}
