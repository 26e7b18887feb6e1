/// <summary>Lets a card glow.</summary>
[Serializable]
public class SpriteSelfLightBehaviour : CardStateBehaviour
{
    public Curve curve = Curve.EaseInOut(0, 0, 1, 1);

    /// <summary>
    /// The curve's value is the glow itself: by default 0 at share 0 and 1 at share 1.
    /// </summary>
    protected override void Show(float share) => node.card.SetSpriteSelfLight(curve.Evaluate(share));
}
