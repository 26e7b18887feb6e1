namespace MischievousDog;

/// <summary>A bomb that stands in the level and blows up when something hits it hard. Others beside it go off too, but push nothing.</summary>
public class BombScene : Component
{
    const float HardHit = 2;

    public float bombForce = 2, range = 2;
    public GameObject explode;
    public SoundClip boomAudio;
    bool isGone;

    public override void OnCollisionEnter2D(Collision2D collision)
    {
        if (isGone || collision.relativeVelocity.magnitude <= HardHit) return;
        ExplosionReceiver.Blast(transform.position, range, bombForce, but: this);
        Explode();
    }

    public void Explode()
    {
        if (isGone) return;
        isGone = true;
        Copy(explode, transform.position, Rotation.identity, transform.parent);
        AudioManager.Instance.PlaySeSound(boomAudio, 1);
        Destroy(gameObject);
    }
}
