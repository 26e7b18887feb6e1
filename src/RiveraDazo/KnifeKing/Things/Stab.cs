namespace KnifeKing;

/// <summary>Spikes: they throw the knife back, and the level is lost.</summary>
public class Stab : Component
{
    bool colliderFlag;

    public override void OnCollisionEnter(Collision touch)
    {
        if (colliderFlag || !Deadly.IsFor(touch.collider)) return;
        colliderFlag = true;
        // The normal points towards the spikes.
        touch.body.AddForce(touch.contacts[0].normal * -5, ForceMode.Impulse);
        KnifeKingLevelEnter.Ins.ColliderDead(false);
    }
}
