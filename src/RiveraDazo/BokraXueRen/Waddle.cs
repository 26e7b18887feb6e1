namespace BokraXueRen;

/// <summary>Rocks its picture from side to side while the character walks.</summary>
public class Waddle : Component
{
    /// <summary>Degrees, and steps for each metre.</summary>
    public float tilt = 7, steps = 2.2f;

    Vector3 last;
    float way;

    public override void OnEnable() => last = transform.parent.position;

    public override void Update()
    {
        Vector3 now = transform.parent.position;
        float moved = MathF.Abs(now.x - last.x);
        last = now;
        way += moved * steps;
        transform.localEulerAngles = new Vector3(0, 0, MathF.Sin(way * MathF.PI) * tilt);
    }
}
