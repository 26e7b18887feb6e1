namespace ZoraVurEzororu;

/// <summary>During a wave: its name, and a button for double speed.</summary>
public class BattlePanel : YBasePanel
{
    [NotStored] public bool doubleSpeed;

    public void CancelDoubleSpeed() { }
}
