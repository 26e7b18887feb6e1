/*
 * Runs an attack as one coroutine: aim, throw at the warning circle, wait, then land the blow on
 * that same circle.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>Lobs a shell to where the hero has just been.</summary>
public class MonsterArcher : MonsterThrower
{
    public GameObject warningCircle;

    protected override Transform mark => warningCircle.transform;
    protected override void ShowMarks(bool isOn) => warningCircle.SetActive(isOn);

    public override IEnumerator AttackCorotinue()
    {
        yield return Aim();
        ShootShell();
        if (!GuideMgr.Instance.IsFinishGuide(6)) UIMgr.Instance.ShowTip(UITipId.ForceGuideTip, Params.Factory.Create(6));
        // The blow waits for this timer, not for word from the shell, so both times have to agree.
        yield return GameMgr.Instance.Played(handsDownTimer);
        Land(warningCircle);
    }

    public void ShootShell() => Throw(warningCircle.transform.position);
}
