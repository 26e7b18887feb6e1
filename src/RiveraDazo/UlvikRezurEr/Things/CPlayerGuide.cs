namespace RiveraDazo.UlvikRezurEr;

/// <summary>The hand that shows how to drag the ball.</summary>
public class CPlayerGuide : Component
{
    const float First = 1, Every = 4;

    /// <summary>Either may be missing.</summary>
    public GameObject goHand, goCircle;
    public Transform startPoint, endPoint;

    /// <summary>Of the circle, in degrees a second.</summary>
    public float speed = 30;

    public override void Start() => CallLater(nameof(HandMove), First, Every);

    public override void Update() { if (goCircle != null) goCircle.transform.Rotate(0, 0, speed * Clock.deltaTime); }

    public void HandMove()
    {
        if (goHand == null) return;
        Transform hand = goHand.transform;
        Tweens.Sequence()
            .Append(hand.TweenScale(1, 0.3f))
            .Append(hand.TweenPosition(endPoint.position, 1.2f))
            .Append(hand.TweenScale(new Vector3(1.3f, 1.3f, 1), 0.1f))
            .Append(hand.TweenPosition(startPoint.position, 0.5f));
    }
}
