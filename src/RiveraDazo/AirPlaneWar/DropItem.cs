namespace AirPlaneVaz;

/// <summary>What an enemy left behind sinks until the plane takes it.</summary>
public class DropItem : Component
{
    /// <summary>Metres a second.</summary>
    public float speed = 1;

    public override void Update()
    {
        if (AirVazEnter.isPlaying) transform.position += Vector3.down * speed * Clock.deltaTime;
    }
}
