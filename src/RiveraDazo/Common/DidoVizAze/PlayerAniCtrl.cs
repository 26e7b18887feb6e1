namespace vusk.DidoVizAze;

/// <summary>The slaps of the running player.</summary>
public class PlayerAniCtrl : Component
{
    /// <summary>The animator's layer of the arms.</summary>
    const int Arms = 1;

    /// <summary>Seconds between two slaps that count as one with both hands.</summary>
    const float Together = 0.06f;
    const float ReachTime = 0.2f;

    public Animator m_Animator;

    /// <summary>While a hand reaches for something.</summary>
    public bool ikActive_RightHand, ikActive_LeftHand;
    public Transform rightHandObj, leftHandObj;
    public bool isSprint, isHitLeft, isHitRight, isPlayTwoHand;
    public float hitLeftTime, hitRightTime;

    public void PlayCtrl(bool sprint, Transform target)
    {
        isSprint = sprint;
        bool right = transform.position.x - target.position.x < 0;
        if (right) isHitRight = true;
        else isHitLeft = true;
        m_Animator.Play((sprint ? "SprintSlap" : "RunSlap") + (right ? "right" : "left"), Arms);
    }

    public override void FixedUpdate()
    {
        hitLeftTime = isHitLeft ? hitLeftTime + Clock.fixedDeltaTime : 0;
        hitRightTime = isHitRight ? hitRightTime + Clock.fixedDeltaTime : 0;
        if (!isHitLeft || !isHitRight || isPlayTwoHand || MathF.Abs(hitLeftTime - hitRightTime) >= Together) return;
        isPlayTwoHand = true;
        if (!isSprint) Log.Info("双手击打");
        m_Animator.Play(isSprint ? "SprintSlaphands" : "RunSlaphands", Arms);
    }

    // The ends of the slaps: called by clips and scripts.
    public void PlayLeftHandEnd() => (hitLeftTime, isHitLeft) = (0, false);
    public void PlayRightHandEnd() => (hitRightTime, isHitRight) = (0, false);

    /// <summary>(The name is fixed: clips call it.)</summary>
    public void PlayHansEnd()
    {
        PlayLeftHandEnd();
        PlayRightHandEnd();
        isPlayTwoHand = false;
    }

    /// <summary>Reaches with the nearer hand.</summary>
    public void PlaySlip(Transform target)
    {
        Log.Error("击打的名称" + target.name);
        if (MathF.Abs(rightHandObj.position.x - target.position.x) < MathF.Abs(leftHandObj.position.x - target.position.x)) PlayRightHand(target);
        else PlayLeftHand(target);
    }

    public void PlayRightHand(Transform target)
    {
        ikActive_RightHand = true;
        Log.Info("右手击打");
        Reach(rightHandObj, target, () => ikActive_RightHand = false);
    }

    public void PlayLeftHand(Transform target)
    {
        ikActive_LeftHand = true;
        Log.Info("左击打");
        Reach(leftHandObj, target, () => ikActive_LeftHand = false);
    }

    static void Reach(Transform hand, Transform target, Action ended) => hand.TweenPosition(target.position, ReachTime).OnEnd(() =>
    {
        ended();
        hand.localPosition = Vector3.zero;
    });
}
