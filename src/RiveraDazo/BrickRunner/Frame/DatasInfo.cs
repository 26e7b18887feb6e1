namespace BrickRunnerEnter;

/// <summary>What the game is tuned by.</summary>
public class DatasInfo : Component
{
    /// <summary>The layers of what he slides over.</summary>
    const int Passed = 1 << 2 | 1 << 8 | 1 << 9 | 1 << 10 | 1 << 19;

    public static DatasInfo instance;

    /// <summary>What the steering ray meets.</summary>
    public int layerMask = 256;

    /// <summary>Of numbers that float up: a loss, a gain.</summary>
    public List<Color> colorList = new();

    public override void Awake() => instance = this;
    public override void OnEnable() => layerMask = ~Passed;
}
