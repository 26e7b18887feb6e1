/*
 * Lets a scripted player run chosen levels and appends how each run went to a text file; no
 * assertion is made, so a lost run shows up in that file alone. AssassinPlayer decides the moves
 * and is handed two callbacks: one logs the scene and swipes, the other steps the host and counts
 * the frames. Play calls the lambda in Trial, which notes the state and then either answers the
 * teaching dialog or gives the player its turn.
 */
using DovoriDozezoriEnter;

namespace Games.Tests;

public class AssassinTrial : ClientTest
{
    void Swipe(int way)
    {
        Vector2 middle = new(540, 960);
        // The direction's x and z on the ground become x and y on the screen.
        Vector3 to = Facing.Ways[way] * 260;
        Drag(middle, middle + new Vector2(to.x, to.z), frames: 7, after: 2);
    }

    void Trace(int level, int way)
    {
        PlayerControl p = PlayerControl.instance;
        System.IO.File.AppendAllText($"/tmp/enemies/trace{level}.txt", $"{Clock.time:0.00} hp {p.bloodVolume} at {p.moveObj.transform.position} way {"LRUD"[way]} :: " +
            string.Join(" ", FindObjects<AIEnemy>().Where(e => e.aiAnim != null).Select(e => $"{e.aiEnemyItemInfo.aiEnemyId.ToString().Replace("aiEnemy", "")}({e.transform.position.x:0.0},{e.transform.position.z:0.0})>{e.rotateObj.eulerAngles.y:0}{(e.jumpIng ? "J" : "")}{(e.beHitBool ? "" : "!")}")) + "\n");
    }

    [Theory, InlineData(8), InlineData(14), InlineData(20), InlineData(25), InlineData(37), InlineData(41), InlineData(43), InlineData(45), InlineData(47)]
    public void Trial(int level)
    {
        int frames = 0;
        // Keeps the last state seen while both instances existed, as text for the report after
        // Play.
        string last = "";
        var player = new AssassinPlayer(level, w => { Trace(level, w); Swipe(w); }, f => { frames += f; host.Step(f); });
        bool? won = Play("dovoridozezori", level, () =>
        {
            if (ScenesInfo.instance != null && PlayerControl.instance != null) last = $"left {ScenesInfo.instance.allKillEnemyNum - ScenesInfo.instance.killEnemyNum} hp {PlayerControl.instance.bloodVolume} at {PlayerControl.instance.moveObj.transform.position}";
            if (RunDlg.instance != null && RunDlg.instance.teach.activeInHierarchy)
                if (level == 1) Swipe(2);
                else Tap(new(540, 960), after: 5);
            else player.Move();
        }, seconds: 90);
        // Integer division: 150 waited frames are written as 2.
        System.IO.File.AppendAllText("/tmp/enemies/trial.txt", $"{level} {won} waited {frames / 60} {last}\n");
    }
}
