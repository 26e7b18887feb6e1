namespace RuduvOdururoEnter;

/// <summary>Flaps when a peg of the wheel passes, and springs back.</summary>
public class Pointer : Component
{
    public float speed = 10;

    /// <summary>At rest, and kicked.</summary>
    public Vector3 qu, qu1 = new(0, 0, -55);
    public Transform obj;

    public override void OnEnable() => obj.localRotation = Rotation.Euler(qu);

    public override void Update() => obj.localRotation = Rotation.Slerp(obj.localRotation, Rotation.Euler(qu), Clock.deltaTime * speed);

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (!other.gameObject.CompareTag("UIPointer")) return;
        SoundManager.Instance.Play(SoundId.TurnAudio);
        obj.localRotation = Rotation.Euler(qu1);
    }
}
