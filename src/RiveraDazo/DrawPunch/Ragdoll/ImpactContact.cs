namespace DrawPunchEnter;

/// <summary>On a part of a boxer: a hard blow knocks him out, a lighter one can be heard.</summary>
public class ImpactContact : Component
{
    public APRController APR_Player;

    public override void OnCollisionEnter(Collision collision)
    {
        float speed = collision.relativeVelocity.magnitude;
        if (APR_Player.canBeKnockoutByImpact && speed > APR_Player.requiredForceToBeKO)
        {
            APR_Player.ActivateRagdoll();
            Play(APR_Player.Hits);
        }
        if (speed > APR_Player.ImpactForce) Play(APR_Player.Impacts);
    }

    void Play(SoundClip[] clips)
    {
        SoundSource source = APR_Player.SoundSource;
        if (source == null || source.isPlaying || clips.Length == 0) return;
        source.clip = clips[Chance.Range(0, clips.Length)];
        source.Play();
    }
}
