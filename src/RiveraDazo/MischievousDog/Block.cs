namespace MischievousDog;

/// <summary>Something that can be knocked over.</summary>
public class Block : Component
{
    const float SoftHit = 0.5f, HardHit = 2;

    public SoundClip CollisionClip;

    /// <summary>Splinters; there may be none.</summary>
    public GameObject CollisionVFX;
    public Body2D rg;

    /// <summary>A hit was told less than a second ago.</summary>
    public bool isCollision;

    public override void Start() => MischievousDogBehaviour.Instance.pause += OnPause;
    public override void OnDisable() { if (MischievousDogBehaviour.Instance != null) MischievousDogBehaviour.Instance.pause -= OnPause; }

    public override void OnCollisionEnter2D(Collision2D collision)
    {
        if (isCollision || collision.gameObject.tag != TagConfig.bulletTag) return;
        float speed = collision.relativeVelocity.magnitude;
        if (speed > SoftHit)
        {
            isCollision = true;
            CallLater(nameof(CancelCollision), 1);
            AudioManager.Instance.PlaySeSound(CollisionClip, 1);
        }
        if (speed > HardHit && collision.contacts.Length > 0) AddVFX(collision.contacts[0].point);
    }

    public void CancelCollision() => isCollision = false;

    public void AddVFX(Vector2 pos) { if (CollisionVFX != null) Copy(CollisionVFX, pos, Rotation.identity, MischievousDogBehaviour.Instance.toolTransform); }

    public override void OnTriggerEnter2D(Collider2D other) { if (other.tag == TagConfig.dieTag) Die(); }

    public void Die() => Destroy(gameObject);

    /// <summary>After a win it falls on: nothing hangs in the air behind the feast.</summary>
    public void OnPause() { if (MischievousDogBehaviour.Instance.dogs.Count > 0) rg.Halt(); }
}
