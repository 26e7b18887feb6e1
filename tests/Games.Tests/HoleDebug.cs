/*
 * Lets HolePlayer play level 11 and writes down where the hole is, what it aims at and how the
 * score stands, for a person to read.
 */
using AttackHole;
using System.IO;
namespace Games.Tests;
public class HoleDebug : ClientTest
{
    [Fact]
    public void Look()
    {
        var player = new HolePlayer(); var log = new System.Text.StringBuilder();
        Play("attackhole", 11, frame =>
        {
            var f = player.Touch(frame);
            GameManager game = GameManager.Getinstance;
            // Touch has run already, so the line tells the aim of this very frame. Frames 100 to
            // 1400 give fourteen lines at most.
            if (frame > 3 && frame < 1500 && frame % 100 == 0) log.AppendLine($"{frame} hole={game.transPlayer.position} aim={(player.aim == null ? "none" : player.aim.position + " " + player.aim.tag + " kin=" + player.aim.GetComponent<Body>().isKinematic + " sleep=" + player.aim.GetComponent<Body>().isSleeping + " v=" + player.aim.GetComponent<Body>().velocity)} score={game.getScore.fprogress} touch={f.first}");
            return f;
        }, seconds: 30);
        File.WriteAllText("/tmp/hole/debug", log.ToString());
    }
}
