namespace vuskDaroRavuve.Scripts.UI;

/// <summary>What the barn of harvesters has to say.</summary>
public class TipView : TipLabels
{
    public static TipView instance;

    protected override string poolKey => "TipView_Text";

    public override void Awake()
    {
        instance = this;
        Listen(GameEvent.SHOW_TIP);
    }
}
