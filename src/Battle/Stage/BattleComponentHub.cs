namespace Ostrel.Battle;

/// <summary>The root of a stage: knows its parts and tells them what happens in the battle.</summary>
[ScriptSlots]
public class BattleComponentHub : Component
{
    public Camera battleCamera;
    public Transform BackGroundRoot;
    public BattleInput input;
    public BattleActorManager actorManager;
    [NotStored] public BattleFloatTextManager textManager;
    public BattleHudManager hudManager;
    public BattleTalkingBubbleManager bubbleManager;
    public BattleJumpoutManager jumpoutManager;
    public BattleFxManager fxManager;
    public BattleWeaponManager weaponManager;
    public BattleOutsideSkillManager outsideManager;

    /// <summary>How large cards are in each row.</summary>
    public float[] layerScale = [1, 1, 1.3f, 1.3f];
    [NotStored] public BattlePlayer player;

    /// <summary>In the order in which they registered.</summary>
    [NotStored] public List<BattleComponent> components = new();
    [NotStored] public List<CanvasScaler> scalers = new();
    [NotStored] public CanvasScaler.Mode screenMatchMode;

    public void UpdateScaler() { }
    public void IniatilaizeAfterLoad() { }
    public void Clear() { }
    public void Reset() { }
    public void LayoutLoaded() { }
    public void NotifyDead(Role role) { }
    public void NotifyRevive(Role role) { }
    public void NotifyBattleBegin() { }
    public void NotifyBattleEnd() { }
}
