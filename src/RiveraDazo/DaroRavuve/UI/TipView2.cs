/*
 * Shows the texts of SHOW_TIP2, with the base class doing the work out of this view's own pool.
 */
namespace vuskDaroRavuve.Scripts.UI;

/// <summary>Cheers during the race.</summary>
public class TipView2 : TipLabels
{
    public static TipView2 instance;

    protected override string poolKey => "TipView2_Text";

    public override void Awake()
    {
        instance = this;
        Listen(GameEvent.SHOW_TIP2);
    }
}
