/// <summary>Turns its object, from a random angle.</summary>
public class SelfRote : Component
{
    public float m_Speed = -50;
    public bool isRandomAngrel = true;

    public override void Start()
    {
        if (!isRandomAngrel) return;
        Vector3 angles = transform.localEulerAngles;
        transform.localEulerAngles = new(angles.x, Chance.Range(0, 360), angles.z);
    }

    public override void Update() => transform.Rotate(0, m_Speed * Clock.deltaTime, 0);
}
