/*
 * Attacks with two coroutines side by side: one throws a shell at each mark, the other lands the
 * blows handsDownTimer later. Both walk warningCircle in the same order and at the same interval,
 * which keeps each blow paired with its shell.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>Lobs several shells, one after the other.</summary>
public class MonsterArcherAugment : MonsterThrower
{
    public GameObject[] warningCircle;

    /// <summary>Carries all the marks.</summary>
    public Transform circleParent;

    /// <summary>Seconds between two shells.</summary>
    public float hitInterval = 0.2f;

    protected override Transform mark => circleParent;

    protected override void ShowMarks(bool isOn)
    {
        foreach (GameObject one in warningCircle) one.SetActive(isOn);
    }

    public override IEnumerator AttackCorotinue()
    {
        yield return Aim();
        // Started, not awaited: with a gap of 0.2, throws come at 0, 0.2 and 0.4, and blows at
        // handsDownTimer plus the same.
        StartTask(ShootShell());
        yield return GameMgr.Instance.Played(handsDownTimer);
        foreach (GameObject one in warningCircle)
        {
            Land(one);
            yield return GameMgr.Instance.Played(hitInterval);
        }
    }

    public IEnumerator ShootShell()
    {
        foreach (GameObject one in warningCircle)
        {
            Throw(one.transform.position);
            yield return GameMgr.Instance.Played(hitInterval);
        }
    }
}
