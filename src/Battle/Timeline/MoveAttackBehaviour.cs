using Ostrel.Base;
using Ostrel.Battle;

/// <summary>
/// Carries the attacker's card to its target and makes it as large as that one is. After a way forward the card stays there
/// until a way back brings it home.
/// </summary>
[Serializable]
public class MoveAttackBehaviour : TimelineBehaviour
{
    public MoveAttackConfig moveAttackConfig = new();

    /// <summary>How the camera looks at the target.</summary>
    public FoucesInfo dest_camera = new(1, 0.5f);
    [NotStored] public Transform parent;
    [NotStored] public BattleActorNode source, dest;
    [NotStored] public BattleCameraGroupController cineControl;
    [NotStored] public Animator animator;
    Vector3 orgPos, targetPos, orgSize, targeSize;

    public Vector3 OrgPos { get => orgPos; set => orgPos = value; }
    public Vector3 TargetPos { get => targetPos; set => targetPos = value; }

    bool isHomeward => moveAttackConfig.moveType == MoveAttackConfig.MoveType.Backward;

    public override void OnGraphStart(Playable playable)
    {
        orgPos = targetPos = Vector3.zero;
        if (source == null) return;
        orgPos = source.transform.position;
        orgSize = targeSize = source.card == null ? Vector3.one : source.card.transform.localScale;
        if (dest == null) return;
        targetPos = dest.transform.position;
        if (dest.card == null) return;
        // Large models are scaled by their own measure, which says nothing about the place.
        targeSize = dest.card.transform.localScale / (dest.card.config == null ? 1 : dest.card.config.size);
    }

    public override void OnPlay(Playable playable)
    {
        if (cineControl != null && dest != null) cineControl.SetFocuse(dest, dest_camera);
        if (!moveAttackConfig.AnimTrigger || animator == null) return;
        string trigger = moveAttackConfig.m_AnimStr[(int)moveAttackConfig.moveType];
        animator.SetTrigger(trigger);
        Log.Error("AnimationTriggerBehaviour:" + animator + " >>>> Tigger:" + trigger);
    }

    public override void OnFrame(Playable playable)
    {
        float share = moveAttackConfig.moveCurve.Evaluate(isHomeward ? 1 - playable.progress : playable.progress);
        SetTargetPosition(orgPos + (targetPos - orgPos) * share, orgSize + (targeSize - orgSize) * share);
    }

    public override void OnPause(Playable playable)
    {
        if (isHomeward) SetTargetPosition(orgPos, orgSize);
        if (dest_camera.weight == 0 && dest_camera.radius == 0) (dest_camera.weight, dest_camera.radius) = (1, 0.5f);
    }

    /// <summary>Puts the card there at once.</summary>
    public void SetTargetPosition(Vector3 curPos, Vector3 curSize)
    {
        // An actor that is put away loses its card before its skill stops.
        if (!Config.EnableMoveAttackBehaviour || source == null || dest == null || source.card == null) return;
        Card card = source.card;
        card.transform.position = curPos;
        // -1 keeps what the shadow has.
        card.SetupShadow(-1, -1, 0);
        card.transform.localScale = curSize;
    }
}
