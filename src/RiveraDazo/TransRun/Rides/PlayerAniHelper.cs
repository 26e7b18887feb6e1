/*
 * Passes a ride's orders to its Animator and the ends of clips back to the ride. A change of ride
 * depends on that way back: PlayHideAni starts the clip, and OnHideAniComplete lets the ride
 * invoke its stored callback.
 */
namespace TransRun;

/// <summary>Between a ride and its animated model, whose clips call back at their ends.</summary>
public class PlayerAniHelper : Component
{
    static readonly int ID_SHOW_ANI = Animator.Hash("ShowAni"), ID_HIDE_ANI = Animator.Hash("HideAni"), ID_ATTR_CLIMBING = Animator.Hash("IsClimbing");

    Animator mPlayerAni;
    PlayerControl mPlayerCtrl;

    public override void Awake()
    {
        mPlayerAni = GetComponent<Animator>();
        mPlayerCtrl = GetComponentInParent<PlayerControl>(true);
    }

    public void PlayShowAni() => mPlayerAni.Play(ID_SHOW_ANI);
    public void PlayHideAni() => mPlayerAni.Play(ID_HIDE_ANI);
    /// <summary>
    /// A flag, not a single clip: it stays set until StopClimbAni clears it.
    /// </summary>
    public void PlayClimbAni() => mPlayerAni.SetBool(ID_ATTR_CLIMBING, true);
    public void StopClimbAni() => mPlayerAni.SetBool(ID_ATTR_CLIMBING, false);

    /// <summary>Called by the clips.</summary>
    public void OnShowAniComplete() => mPlayerCtrl.OnShowAniComplete();
    public void OnHideAniComplete() => mPlayerCtrl.OnHideAniComplete();
}
