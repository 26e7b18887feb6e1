namespace vuskPimzoDTZEnter;

/// <summary>Colours the ground: some levels are played in the evening, the last ones at night.</summary>
public class TimeOfDay : Component
{
    /// <summary>Each serves as many levels as the others.</summary>
    public Color[] lights = [];
    public SpriteRenderer[] ground = [];

    public override void Start()
    {
        int all = GameLevelSetup.Instance.getTotalLevels();
        foreach (SpriteRenderer one in ground) one.color = lights[(GlobalValue.levelPlaying - 1) * lights.Length / all];
    }
}
