namespace Ostrel.Battle;

/// <summary>All bars of the stage.</summary>
[ScriptSlots]
public class BattleHudManager : BattleComponent
{
    [NotStored] public List<BattleHud> huds = new();

    public void RegisterHud(BattleHud hud) { }
    public float MatchingScreen() => 0;
    public void SetBarColor(Color color) { }
    public void SetAlpha(float alpha) { }
    public void FadeInBar() { }
}
