namespace DovoriDozezoriEnter;

/// <summary>The box before him in a dash. Who stands in it is found by his reach.</summary>
public class AttackHit : Component
{
    public PlayerControl playerControl;
}
