namespace Ostrel.Battle;

/// <summary>Everything that is said on the stage.</summary>
[ScriptSlots]
public class BattleTalkingBubbleManager : BattleComponent
{
    public void Show(GameObject template, string text, Vector3 pos) { }
    public void Show(BattleActorNode node, string text) { }
    public void Show(GameObject template, BattleActorNode node, Vector3 pos, int state, string tipStr) { }
    public void Show(Dictionary<string, string> strArr) { }
    public void Show(BattleActorNode node, int state, string tipStr) { }
    public void DestroyBattleIntroductionBubble() { }
    public void SetStaticBubbleActive(BattleActorNode node, bool active) { }
    public void RecordRoleBuff(uint casterID, int buffID, string icon, int segment) { }
    public void RemoveRoleBuff(uint casterID, int buffID, string icon) { }
}
