/*
 * Plays a shooting game with simulated taps and writes what happened to text files under /tmp/gun,
 * for a person to read. Trace opens one level, passes the home screen through Home, then logs the
 * player, the near enemies and the bullets until a result is told or its rounds are used up. Sweep
 * plays a range of levels in four styles and gathers a line of results for each level. Both take
 * their settings from environment variables and work on the game's shared instances, so the game
 * must have reached gameStart before the play begins.
 */
using System.IO;
using System.Text;
using RuduvOdururoEnter;
namespace Games.Tests;
public class GunTrace : ClientTest
{
    static Vector2 At(Component thing) => UIManager.Instance.camera_UI.WorldToScreenPoint(thing.transform.position);

    /// <summary>
    /// At is evaluated only as each gesture starts, so the positions are those the screen has after
    /// the waits before it. Shortening a wait can make the next tap miss.
    /// </summary>
    void Home()
    {
        var boxes = AirportManager.Instance.layoutBox.boxes;
        host.Step(60);
        Tap(At(GameObject.Find("BuyBtn").transform), after: 70);
        Drag(At(boxes[0]), At(boxes[1]), frames: 10, held: 2, after: 300);
        Tap(new(540, 960 - 611), after: 200);
        Tap(At(GameObject.Find("StartBtn").transform), after: 20);
    }

    [Fact]
    public void Trace()
    {
        var t = new StringBuilder();
        int level = int.Parse(Environment.GetEnvironmentVariable("LV") ?? "1");
        bool bot = Environment.GetEnvironmentVariable("BOT") == "1";
        Open("ruduvodururo", level);
        Input.Record("/tmp/gun/trace.input");
        // Taken right after the recording starts, so that the frame numbers in the trace count
        // from about the same moment as the recorded input.
        int f0 = Clock.frameCount;
        Until("home", () => MainLayer._instance != null && MainLayer._instance.gameObject.activeInHierarchy, 1 / 60.0);
        Home();
        Until("go", () => Player._instance.gameStart, 1 / 60.0);
        // A round is one frame, except after a shot, which skips the count ahead by 50 for the
        // frames it has used. A shot at i = 12 makes it 62, which is no multiple of 6, so the next
        // state is logged at 66.
        for (int i = 0; i < 2400 && told.Count == 0; i++)
        {
            Player h = Player._instance;
            if (bot && h.isShoot && GunRunner.OnTarget(h)) { t.AppendLine("  FIRE"); host.Step(5); Tap(new(540, 900)); host.Step(45); i += 50; }
            if (i < 4) t.AppendLine($"kids {RunLayer._instance.content.childCount} {string.Join(" ", RunLayer._instance.content.Cast<Transform>().Select(c => ((Rectangle)c).anchoredPosition.x + "/" + ((Rectangle)c).anchorMin.x))} parts {RunLayer._instance.content.GetComponents<Component>().Length}");
            if (i == 30) foreach (GameObject b in RunLayer._instance.UIbulletInfos) t.Append(((Rectangle)b.transform).anchoredPosition + " " + b.transform.position + " " + b.GetComponent<UIItem>().bulletShow.transform.position + b.GetComponent<UIItem>().bulletShow.transform.localPosition + "; ");
            // BOT=2 shoots blindly at a fixed beat, where BOT=1 waits until the runner is on
            // target.
            if (Environment.GetEnvironmentVariable("BOT") == "2" && i % 15 == 0) Tap(new(540, 900));
            host.Step();
            if (i % 6 != 0) continue;
            t.Append($"{Clock.frameCount - f0} x{h.transform.position.x:0.0} y{h.transform.position.y:0.0} ts{Clock.timeScale:0.0} {(h.isJump ? "J" : "")}{(h.isShoot ? "S" : "")}{(h.isCheck ? "C" : "")} n{h.checkNum} b{h.bulletNum} ");
            // Enemies 9 or more units away to the side are left out to keep the line short. Flags
            // that are not set leave no word, while noaim stands for a missing aim control as well
            // as for one that is switched off.
            foreach (GameObject e in EnemyPool._instance.createEnemyList) { var m = e.GetComponent<EnemyItem>(); if (Math.Abs(e.transform.position.x - h.transform.position.x) < 9) t.Append($"[{e.transform.position.x:0.0} {e.transform.position.y:0.0} {(m.isCut ? "cut " : "")}{(m.isHit ? "hit " : "")}{(m.isHited ? "reel " : "")}{(m.enemyAimControl != null && m.enemyAimControl.aimIK.enabled ? "" : "noaim ")}{(m.enemyAimControl != null && m.enemyAimControl.aimIK.target != null ? "tgt " : "")}{(m.shoot == null ? "" : $"d{m.shoot.right.x:0.00},{m.shoot.right.y:0.00},{m.shoot.right.z:0.00}@{m.shoot.position.x:0.0},{m.shoot.position.y:0.0} r{m.rotate.eulerAngles.y:0} st{m.animator_enemy.GetCurrentState().normalizedTime:0.0}{m.animator_enemy.GetCurrentState().IsName("idle")} ")}{(m.isIn ? "in" + m.inTime : "")} {(m.isOut ? "out" + m._t.ToString("0.0") : "")}{(m.isShow ? "" : " hid")}] "); }
            foreach (GameObject b in BulletPool._instance.createBulletList) t.Append($"<{b.GetComponent<BulletItem>().bulletType} {b.transform.position.x:0.0} {b.transform.position.y:0.0}> ");
            t.AppendLine();
        }
        t.AppendLine(string.Join(";", told));
        host.Step(60);
        Input.Record(null);
        File.WriteAllText("/tmp/gun/trace", t.ToString());
    }

    [Fact]
    public void Sweep()
    {
        var t = new StringBuilder();
        // With A=5 and N=3 the levels 5, 6 and 7 are played; without them 1 to 24.
        int count = int.Parse(Environment.GetEnvironmentVariable("N") ?? "24"), first = int.Parse(Environment.GetEnvironmentVariable("A") ?? "1");
        foreach (int level in Enumerable.Range(first, count))
        {
            t.Append(level + ": ");
            foreach (string how in new[] { "late3", "late8", "idle", "spam" })
            {
                bool begun = false;
                var runner = new GunRunner(() => Tap(new(540, 900)), f => host.Step(f), how == "late3" ? 3 : 8);
                // The callback runs again and again: its first call brings the game from the home
                // screen into the run, and later calls make one move each in the chosen style.
                bool? won = Play("ruduvodururo", level, () =>
                {
                    if (!begun)
                    {
                        Until("home", () => MainLayer._instance != null && MainLayer._instance.gameObject.activeInHierarchy, 1 / 60.0);
                        AppData.Instance.completeGuids = [.. Enum.GetValues<RuduvOdururoEnter.Constants.GuideId>()];
                        host.Step(5); UIManager.Instance.ShowLayer<RunLayer>(null);
                        Until("go", () => Player._instance.gameStart, 1 / 60.0);
                        AppData.Instance._index = 0;
                        begun = true;
                    }
                    else if (how[0] == 'l') runner.Move();
                    else if (how == "idle") host.Step(10);
                    else Tap(new(540, 900), after: 14);
                }, seconds: 60);
                // A play without a result has null in won, which leaves a gap where True or False
                // would stand.
                t.Append($"{how} {won} {Player._instance.share}% k{Player._instance.killNum} b{Player._instance.bulletNum}; ");
                AppData.Instance._index = 0;
            }
            t.AppendLine();
            // Written anew after each level with all lines so far, so a sweep that is stopped
            // keeps the levels it has finished.
            File.WriteAllText("/tmp/gun/sweep", t.ToString());
        }
    }
}
