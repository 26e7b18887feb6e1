/*
 * Writes down, frame by frame, where the player and Kiki are in the first level, first during a
 * short drag by hand and then while a BridgeRunner steers. It compares nothing, so its result is
 * the text to be read afterwards. Lines are appended, so runs pile up in one file, and its folder
 * must exist beforehand.
 */
namespace Games.Tests;
public class TmpTests : ClientTest
{
    [Fact]
    public void Look()
    {
        Open("rovovizuze", 1);
        GameObject me = GameObject.FindWithTag("MainPlayer"), kiki = GameObject.Find("Kiki");
        hand.Press(new Vector2(540, 400), 1); hand.Move(new Vector2(540, 500), 0);
        for (int i = 0; i < 24; i++) { host.Step(); System.IO.File.AppendAllText("/tmp/br/look.txt", "\n" + $"{i} me {me.transform.position.y:0.000} {me.transform.position.z:0.000}  kiki {kiki.transform.position.y:0.000} {kiki.transform.position.x:0.000} {kiki.transform.position.z:0.000}"); }
        System.IO.File.AppendAllText("/tmp/br/look.txt", "\n" + "climb");
        var runner = new BridgeRunner();
        float last = 0;
        for (int i = 0; i < 700; i++)
        {
            hand.Touch(runner.Touch(i + 10)); host.Step(); Vector3 p = me.transform.position;
            // Only the stretch between these two depths is written down.
            if (p.z > 7.4f && p.z < 12)
            {
                var around = Physics.Overlap(Probe.Sphere(p + Vector3.up * 0.8f, 0.5f), -1, false).Select(c => c.name + "/" + (c.transform.parent == null ? "" : c.transform.parent.name));
                System.IO.File.AppendAllText("/tmp/br/look.txt", $"\n{i} {p.x:0.000} {p.y:0.000} {p.z:0.000} dz {p.z - last:0.000} n {me.GetComponent<PlayerHeroComponent>().Count} v {me.GetComponent<Body>().velocity.y:0.00} rot {me.transform.eulerAngles.y:0} " + string.Join(" ", around));
            }
            // Kept up outside the stretch too, so that the first dz written is one frame's way.
            last = p.z;
        }
    }
}
