/*
 * Lets SnowBowler play two levels and writes down what happened between frames 501 and 618, a line
 * for each third frame, with nothing asserted about the outcome.
 */
using BokraXueRen;
namespace Games.Tests;
public class SnowDebug : ClientTest
{
    [Theory, InlineData(1), InlineData(4)]
    public void Trace(int level)
    {
        var bot = new SnowBowler(); var lines = new List<string>();
        Play("bokraxueren", level, f => {
            // Asked once a frame and returned below, so the trace shows the very touch the game
            // gets.
            var t = bot.Touch(f);
            var g = BokraXueRenGame.Instance;
            if (f % 3 == 0 && f > 500 && f < 620) lines.Add(f + " hero " + (g.m_player == null ? "-" : g.m_player.transform.position.ToString()) + " hp " + g.m_player.GetComponent<DamageReceiver>().currentHealth + " fingers " + t + " enemies " + string.Join(" ", g.m_enemys.Select(e => e.obj.name + e.obj.transform.position + ":" + e.obj.GetComponent<DamageReceiver>().currentHealth)) + " balls " + string.Join(" ", FindObjects<SnowMove>().Select(b => b.isRolling + "" + b.transform.position)));
            return t; }, seconds: 40);
        System.IO.File.WriteAllLines("/tmp/snowtrace" + level, lines);
    }
}
