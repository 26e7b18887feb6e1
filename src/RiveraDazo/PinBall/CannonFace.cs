namespace PinBall;

/// <summary>A cannon is glad while the plate moves away from it, and afraid when it comes near.</summary>
public class CannonFace : Component
{
    /// <summary>Share of the way to a goal line from which on it shows.</summary>
    const float Felt = 0.3f;

    public BasePlayer side;
    public Sprite glad, calm, sad;
    SpriteRenderer face;

    public override void Awake() => face = GetComponent<SpriteRenderer>();

    public override void LateUpdate()
    {
        float way = GameManager.Instance.CurMap.PushPlate.position.z / side.Target.position.z;
        face.sprite = way > Felt ? glad : way < -Felt ? sad : calm;
    }
}
