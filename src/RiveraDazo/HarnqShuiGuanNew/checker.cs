/*
 * Trees raise nooftrees in their Start and change connectingtrees as they bloom or fade, and call
 * match after each new bloom. When both counts agree, Celebrate checks again after a short wait,
 * and then starts EndLevel beside itself.
 */
using System.Collections;

namespace HarnqShuiGuanNew;

/// <summary>Counts the trees in bloom. Once it is all of them, the level is won.</summary>
public class checker : Component
{
    /// <summary>The feast at the end.</summary>
    public GameObject pop;

    /// <summary>All trees enter themselves.</summary>
    [NotStored] public int nooftrees;
    [NotStored] public int connectingtrees;
    [NotStored] public ui uimanager;

    /// <summary>
    /// Entered in Awake, because the trees look for it in their Start.
    /// </summary>
    public override void Awake() => HarnqShuiGuanNewLevel.Instance.Checker = this;

    public override void Start()
    {
        pop.SetActive(false);
        uimanager = FindObject<ui>();
    }

    public void match()
    {
        if (connectingtrees == nooftrees) StartTask(Celebrate());
    }

    IEnumerator Celebrate()
    {
        yield return Wait.Seconds(0.2f);
        // A tree may have lost its water during the wait; then nothing is celebrated.
        if (connectingtrees != nooftrees) yield break;
        HarnqShuiGuanNewEnter.Instance.Celebrate();
        StartTask(EndLevel());
        AudioManager.Instance.Play("pop");
        yield return Wait.Seconds(1);
        pop.SetActive(true);
        AudioManager.Instance.Play("win");
    }

    IEnumerator EndLevel()
    {
        // Counted from the same moment as the second before the feast, so the feast is shown for
        // about two seconds before the level finishes.
        yield return Wait.Seconds(3);
        Transform guide = transform.parent.Find("Rookie");
        if (guide != null) guide.gameObject.SetActive(false);
        HarnqShuiGuanNewEnter.Instance.Finish();
    }
}
