namespace MischievousDog;

/// <summary>A bird that blows up when it is tapped in flight, or later.</summary>
public class Bomb : Bird
{
    /// <summary>What it gives to each thing within <see cref="range"/>.</summary>
    public float bombForce = 2;
    public float range = 2;
    public SoundClip boomAudio;
    public GameObject explodeObj;

    protected override void Landed() => GetComponentInChildren<Animator>().SetTrigger("Fire");

    public override void ShowSkill()
    {
        base.ShowSkill();
        ExplosionReceiver.Blast(transform.position, range, bombForce);
        GetNextBird();
        AudioManager.Instance.PlaySeSound(boomAudio, 1);
        if (Leave(explodeObj, level.toolTransform)) level.CheckFinish(false);
    }
}
