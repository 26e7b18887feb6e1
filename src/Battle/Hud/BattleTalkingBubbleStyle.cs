namespace Ostrel.Battle;

/// <summary>How speech comes and goes, over seconds. It lasts as long as the longer curve.</summary>
[ScriptSlots]
public class BattleTalkingBubbleStyle : DataAsset
{
    public Curve scale = new(), alpha = new();
}
