namespace RunAndShootEnter;

/// <summary>Spins about its vertical axis. (Its old name "Rotation" would hide the engine's from all classes of the game.)</summary>
public class Spin : Component
{
    /// <summary>Degrees a second.</summary>
    public float rotatingSpeed = 180;

    public override void Start() => transform.localRotation = Rotation.AngleAxis(Chance.Range(45, 180), Vector3.up);
    public override void Update() => transform.localRotation *= Rotation.AngleAxis(rotatingSpeed * Clock.deltaTime, Vector3.up);
}
