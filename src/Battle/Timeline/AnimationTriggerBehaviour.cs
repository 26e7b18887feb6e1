using Ostrel.Battle;

/// <summary>
/// Tells the acting card whom it attacks, sets its animator's parameters and fires a trigger: once in each playback, at the
/// latest when that stops. While the clip lasts, the card faces its first target.
/// </summary>
[Serializable]
public class AnimationTriggerBehaviour : TimelineBehaviour
{
    public string trigger = "Ability";

    /// <summary>"CanMove" with true lets the animator carry the card to its target; the card is not turned here then.</summary>
    public AttachBoolConfig[] boolConfig = [new()];
    public AttachIntConfig[] IntConfig = [new()];
    public e_MoveTo m_moveTo;

    /// <summary>While any of these is so, the animator is left alone.</summary>
    public AttachBoolConfig[] ConflitBool = [];
    public bool needRote = true;
    public bool moveFromOrigin;

    /// <summary>Seconds before the clip's end in which the card turns back.</summary>
    public float roteBackTime = 0.5f;
    [NotStored] public BattleActorNode SourceCard;
    [NotStored] public List<BattleActorNode> TargetCards;
    [NotStored] public Animator animator;
    bool excuted;
    Vector3 mainTargetPos;
    Rotation tempFacing = Rotation.identity;

    /// <summary>The acting card, or null.</summary>
    Card card => SourceCard == null || SourceCard.card == null ? null : SourceCard.card;

    public override void OnGraphStart(Playable playable)
    {
        if (TargetCards is [var first, ..] && first != null && first.card != null) mainTargetPos = first.card.transform.position;
    }

    public override void OnPlay(Playable playable)
    {
        if (excuted) Log.Error("excuted animator >>>> " + animator);
        else
        {
            excuted = true; // First: what it sets off may stop this playback, which would do it again.
            ExeEvent();
        }
        // The zero vector stands for no target.
        if (!needRote || mainTargetPos == Vector3.zero || !card.Exists(out Card acting)) return;
        tempFacing = ParticleUtility.GetRotation(SourceCard.transform.position, mainTargetPos);
        acting.transform.localRotation = tempFacing;
    }

    public override void OnFrame(Playable playable)
    {
        if (!needRote || !card.Exists(out Card acting)) return;
        float left = (float)(playable.duration - playable.time);
        if (roteBackTime < left) return;
        acting.transform.localRotation = Rotation.Lerp(tempFacing, Rotation.identity, roteBackTime > 0 ? 1 - left / roteBackTime : 1);
    }

    public override void OnPause(Playable playable)
    {
        if (needRote && card != null) card.transform.localRotation = Rotation.identity;
    }

    public override void OnGraphStop(Playable playable)
    {
        if (!excuted) ExeEvent();
    }

    public void ExeEvent()
    {
        if (animator == null)
        {
            Log.Error("Behaviour animator >>>> " + animator);
            return;
        }
        foreach (AttachBoolConfig conflict in ConflitBool)
            if (animator.GetBool(conflict.animStr) == conflict.animBool) return;
        bool canMove = false;
        foreach (AttachBoolConfig flag in boolConfig)
        {
            if (flag is { animStr: "CanMove", animBool: true }) (needRote, canMove) = (false, true);
            else animator.SetBool(flag.animStr, flag.animBool);
        }
        foreach (AttachIntConfig number in IntConfig) animator.SetInt(number.animStr, number.value);
        if (TargetCards is not null && trigger is "Ability" or "SpecialAbility" && card.Exists(out Card acting))
        {
            ActingConfig config = acting.actConfig ??= new ActingConfig();
            (config.ActingNode, config.TargetNodes, config.moveTo, config.moveFromOrigin) = (SourceCard, TargetCards, m_moveTo, moveFromOrigin);
        }
        animator.SetBool("CanMove", canMove);
        if (!string.IsNullOrEmpty(trigger)) animator.SetTrigger(trigger);
    }
}
