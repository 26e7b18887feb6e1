/*
 * Ends the race when a hero touches the finish. OnTriggerEnter puts the winner on Point1, ends the
 * race for the others through GameApplicationManager and fills the other two places by TotalCount.
 * The GameOver coroutine then opens the result panel and, after Shown seconds, reports to
 * RovoviZuzeGameEnter. Only a winner with a PlayerMoveComponent leads to Finish; a rival's victory
 * ends in Fail.
 */
using System.Collections;

namespace RiveraDazo.RovoviZuze.Game.Script.Tag;

/// <summary>The finish. The first hero in it wins and goes to the podium.</summary>
public class GameWinTag : Component
{
    const float Shown = 2;

    /// <summary>The winner's place and two more.</summary>
    public Transform Point1, Point2, Point3;

    [NotStored] public bool isOver;

    public override void OnEnable() => isOver = false;

    public override void OnTriggerEnter(Collider other)
    {
        if (isOver || !other.TryGetComponent(out PlayerHeroComponent winner)) return;
        // Set before the rest, so a second hero who arrives during the ceremony changes nothing.
        isOver = true;
        bool isPlayer = other.GetComponent<PlayerMoveComponent>() != null;
        if (isPlayer) RovoviZuzeGameEnter.Instance.Celebrate();
        Transform tf = other.transform;
        winner.SetPoint(Point1);
        if (winner is PlayerAIComponent rival)
        {
            rival.OnStop();
            CameraFollowPlayerComponent.Instance.LookWin(tf);
        }
        winner.GameWin();
        GameApplicationManager.Instance.GameOver(winner.PlayerId);

        foreach (PlayerHeroComponent hero in FindObjects<PlayerHeroComponent>().OrderByDescending(hero => hero.TotalCount))
        {
            if (hero == winner) continue;
            // A place is free while it has no child. If SetPoint puts heroes under their point,
            // losers with 9, 7 and 4 end as 9 on Point2, 7 on Point3, and 4 not moved.
            if (Point2.childCount == 0) hero.SetPoint(Point2);
            else if (Point3.childCount == 0) hero.SetPoint(Point3);
        }
        Log.Info("Game Over!!!!!!");
        StartTask(GameOver(tf));
    }

    IEnumerator GameOver(Transform tf)
    {
        bool isPlayer = tf.GetComponent<PlayerMoveComponent>() != null;
        if (isPlayer) UIManager.Instance.Win();
        else UIManager.Instance.Lost();
        StartTask(UIManager.Instance.OpenGameOverPanelWaitFrame(isPlayer));
        yield return Wait.Seconds(Shown);
        isOver = true;
        if (isPlayer) RovoviZuzeGameEnter.Instance.Finish();
        else RovoviZuzeGameEnter.Instance.Fail();
    }
}
