/// <summary>Greys a card.</summary>
[Serializable]
public class GraynessBehaviour : CardStateBehaviour
{
    public Curve curve = Curve.EaseInOut(0, 0, 1, 1);

    /// <summary>
    /// The base class checks node and card first, and ends with share 1, so the curve's value there
    /// stays.
    /// </summary>
    protected override void Show(float share) => node.card.SetGrayness(curve.Evaluate(share));
}
