using RiveraDazo.Kits;

namespace PinBall;

/// <summary>The tables, read when the game's template is created.</summary>
public class StaticPool : StaticPoolComponent<StaticPool>
{
    public TextAsset level;

    public override void Awake()
    {
        base.Awake();
        Register(new LevelStatic(level.bytes));
    }
}
