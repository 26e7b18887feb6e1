namespace Ostrel.Battle;

/// <summary>A place to which an actor's model is attached.</summary>
[ScriptSlots]
public class ActorNodeBase : Component
{
    [Flags]
    public enum ActorNodeResetting { HideBg = 1 }

    [Flags]
    public enum Flag { UseRayBackground = 1, ManualBound = 2 }

    [NotStored] public ActorNodeResetting resetFlag;
    public Flag flags;
    [NotStored] public Card card;

    /// <summary>Chooses how large cards are in this row.</summary>
    public int order;
    [NotStored] public Bounds bounds;
    [NotStored] public Vector2[] vb;
    [NotStored] public int[] ib;
    [NotStored] public Role role;
    [NotStored] public Card backgroundCard;
    [NotStored] public bool isSimpleShadow;
    [NotStored] public GameObject nodeGameObject;

    public bool manualBound => (flags & Flag.ManualBound) != 0;

    /// <summary>The bounds in the world.</summary>
    public Bounds aligmentBounds => bounds;

    public virtual void AttackTrigger(string animStr, bool loop, string loopStr) { }
    public virtual void EnableSimpleShadow(bool enable) { }
    public virtual void AttachActor(GameObject actor, bool needLoadEffect, bool useMeshSimplify) { }
    public virtual void ResetRenderOrder() { }
    public virtual void InitAnimatior() { }
    public virtual void DettachActor() { }
    public virtual void Reset() { }
    public virtual void Clear() { }
    public virtual void PlayShowUIEffect(GameObject effectObjdect) { }
    public void MarkResetting(ActorNodeResetting resetting) { }
    public void SetBackground(GameObject background) { }
    public void ClearBackground() { }
}
