namespace vuskPimzoZadiEnter;

/// <summary>How a thing flies.</summary>
[Serializable]
public class TweenArgs
{
    public enum LoopType { none, loop, pingPong }

    /// <summary>Metres a second.</summary>
    public float speed = 9;
    public LoopType loopType;
    public Ease easeType = Ease.SineInOut;
}
