namespace vuskPimzoZadiEnter;

/// <summary>What a level file holds.</summary>
public class Attacks : DataAsset
{
    /// <summary>Metres a second at which chains roll when nothing hurries them.</summary>
    public float speed = 0.6f;

    /// <summary>One or two.</summary>
    public int numPaths = 1;

    /// <summary>The longest run of one colour that chance may make, and how much it likes to repeat one; any other colour has 100.</summary>
    public int maxSameBalls = 2, sameBallCoef = 150;

    public ItemConfig itemConfig = new();
    public List<Attack> attacks = new();
    public Transform cannonPosition;

    /// <summary>The picture behind everything.</summary>
    public GameObject quad;
    public GameObject paths;

    /// <summary>Fills the bar at the top.</summary>
    public int score = 1000;
}
