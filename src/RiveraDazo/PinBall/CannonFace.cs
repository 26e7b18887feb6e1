namespace PinBall;

/// <summary>A cannon is glad while the plate moves away from it, and afraid when it comes near.</summary>
public class CannonFace : Component
{
    /// <summary>Share of the way to a goal line from which on it shows.</summary>
    const float Felt = 0.3f;

    public BasePlayer side;
    public Sprite glad, calm, sad;

    /// <summary>Shown until the match begins, by a side that waits for it.</summary>
    public Sprite asleep;
    SpriteRenderer face;

    public override void Awake() => face = GetComponent<SpriteRenderer>();

    public override void LateUpdate()
    {
        if (GameManager.Instance.State == GameState.Idle && asleep != null)
        {
            face.sprite = asleep;
            return;
        }
        float way = GameManager.Instance.CurMap.PushPlate.position.z / side.Target.position.z;
        face.sprite = way > Felt ? glad : way < -Felt ? sad : calm;
    }
}
