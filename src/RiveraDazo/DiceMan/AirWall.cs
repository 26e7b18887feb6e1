namespace DiceMan;

/// <summary>Stands in a hole: men who enter it fall.</summary>
public class AirWall : Component
{
    public override void OnTriggerEnter(Collider other)
    {
        var man = other.GetComponentInParent<CharacterController>();
        if (man != null) man.FallCharacter();
    }
}
