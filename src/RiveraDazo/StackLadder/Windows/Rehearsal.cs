namespace StackLadderEnter;

/// <summary>Before the run the ladder does what the hint's hand shows: its legs go apart as far as the hand pulls.</summary>
public class Rehearsal : Component
{
    /// <summary>The hand, and how far it pulls.</summary>
    public Transform hand;
    public float way = 300;

    /// <summary>Degrees between the legs at the end of its way.</summary>
    public float widest = 80;

    public override void Update() => Pull(Maths.Clamp01(hand.localPosition.x / way));

    public override void OnDisable() => Pull(0);

    void Pull(float share)
    {
        if (PlayerCtrl.Instance.rider.Exists(out StackRollerPlayer player)) player.Rehearse(share * widest);
    }
}
