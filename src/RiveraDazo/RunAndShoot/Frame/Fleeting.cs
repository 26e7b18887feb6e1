namespace RunAndShootEnter;

/// <summary>For effects: gone after a while.</summary>
public class Fleeting : Component
{
    public float seconds = 1.5f;

    public override void Start() => Destroy(gameObject, seconds);
}
