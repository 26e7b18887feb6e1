namespace vuskPimzoZadiEnter;

/// <summary>A wave of balls.</summary>
[Serializable]
public class Attack
{
    /// <summary>
    /// What comes, one word a ball: "1" to "5" are colours, "h" hides its colour, "b" is black, "p" pushes, "-" is any colour, and
    /// "i3" adds three layers of ice. Nothing written means a wave by chance.
    /// </summary>
    public string listBalls = "";

    /// <summary>How many balls a wave by chance has, both included.</summary>
    public int ballFrom, ballTo;

    /// <summary>How many balls it has, at most.</summary>
    public int Count => string.IsNullOrWhiteSpace(listBalls) ? ballTo : listBalls.Split((char[])null, StringSplitOptions.RemoveEmptyEntries).Length;

    /// <summary>After so many seconds it comes even if balls are left.</summary>
    public float delay;

    /// <summary>Of a wave by chance.</summary>
    public int numHidden, numBlack, numIce;
}
