namespace RiveraDazo.TableFootball;

public partial class Football
{
    /// <summary>It is in.</summary>
    public SoundSource shootAudio;

    /// <summary>On the ground, when it is shot, and against a figure: two, and one for a figure that has just got it.</summary>
    public SoundSource[] groundAudios = [], kickAudios = [], pegAudios = [];

    public override void OnCollisionEnter(Collision hit)
    {
        switch (hit.collider.gameObject.layer)
        {
            case LayerDefine.Ground when !onGround:
                if (!aleady && groundTimer > 0.5f)
                {
                    groundAudios[Chance.Range(0, groundAudios.Length)].Play();
                    groundTimer = 0;
                }
                // Back up, half as fast.
                RB.velocity = hit.relativeVelocity / 2;
                break;
            case LayerDefine.Player:
                if (onGround)
                {
                    pegAudios[pegTimer >= 0.5f ? Chance.Range(0, 2) : 2].Play();
                    RB.velocity *= 1 - VelocityLoss;
                }
                m_AttachPlayer = true;
                break;
        }
    }

    public override void OnCollisionStay(Collision hit)
    {
        if (hit.collider.gameObject.layer == LayerDefine.Ground && hit.relativeVelocity.y < 10) onGround = true;
    }

    public override void OnCollisionExit(Collision hit)
    {
        if (hit.collider.gameObject.layer == LayerDefine.Player) m_AttachPlayer = false;
    }

    public override void OnTriggerEnter(Collider other)
    {
        if (RB.isKinematic || !allowShoting || !other.TryGetComponent(out Goal goal)) return;
        if (goal.IsOur) shotingOur = true;
        else shotingOpp = true;
        shootAudio.volume = TableFootballEnter.effectVolume;
        shootAudio.Play();
        allowShoting = false;
        // The net takes its speed, or it would bounce out over the bar.
        RB.velocity = new Vector3(0, -70, RB.velocity.z * 0.1f);
    }
}
