using RiveraDazo.TableFootball;

namespace Games.Tests;

/// <summary>A player who looks for the free way to the goal, and whose hand misses a little.</summary>
sealed class TableFootballHand(HeadlessHost host, Random random)
{
    const float Reach = 62;

    public Camera camera = Camera.main;
    static Football ball => FindObject<Football>();
    static List<TFPlayer> players => TFPlayer.Manager.globalPlayers;

    /// <summary>How near the way of a straight shot comes to somebody who stands in it.</summary>
    static float Free(Vector3 from, Vector3 to, TFPlayer shooter)
    {
        Vector3 way = to - from;
        float free = 8;
        foreach (TFPlayer other in players)
        {
            if (other == shooter) continue;
            Vector3 there = other.transform.position - from;
            float along = Vector3.Dot(there, way.normalized);
            if (along > 0 && along < way.magnitude) free = MathF.Min(free, (there - way.normalized * along).magnitude);
        }
        return free;
    }

    static Vector3 Aim(TFPlayer shooter)
    {
        Vector3 from = shooter.transform.position;
        return Enumerable.Range(-9, 19).Select(x => new Vector3(x, 0, Reach)).MaxBy(to => Free(from, to, shooter) - MathF.Abs(to.x) * 0.05f);
    }

    Transform danger => TableFootballEnter.Instance.game == null ? null : TableFootballEnter.Instance.game.danger;

    /// <summary>Sees late that a shot comes, and holds whoever stands behind the mark there until it is over.</summary>
    public void Save()
    {
        if (danger == null || !danger.gameObject.activeSelf) return;
        host.Step(20);
        if (!danger.gameObject.activeSelf) return;
        Vector3 head = players.Where(player => player.Our).MinBy(player => Vector3.Distance(player.transform.position, danger.position + Vector3.back * 9)).Drager.position;
        var hand = new Hand(host);
        hand.Press(camera.WorldToScreenPoint(head), after: 1);
        hand.Move(camera.WorldToScreenPoint(head + (danger.position.x < head.x ? Vector3.left : Vector3.right) * 6), after: 5);
        while (danger.gameObject.activeSelf) host.Step();
        hand.Lift(after: 1);
    }

    /// <summary>Pulls, aims and lets go when one of the player's figures holds the ball.</summary>
    /// <param name="error">Degrees by which the hand may miss.</param>
    public bool Play(float error)
    {
        host.Step();
        Save();
        if (!hasBall) return false;
        Vector3 way = (Aim(ball.HoldPlayer) - ball.HoldPlayer.transform.position).normalized;
        Shoot(Rotation.Euler(0, (random.NextSingle() * 2 - 1) * error, 0) * way);
        return true;
    }

    public static bool hasBall => ball != null && ball.HoldPlayer != null && ball.HoldPlayer.Our;

    /// <param name="pull">How far back; to 3 it is a pass.</param>
    public void Shoot(Vector3 way, float pull = 6)
    {
        Vector3 head = ball.HoldPlayer.Drager.position;
        Vector2 from = camera.WorldToScreenPoint(head), to = camera.WorldToScreenPoint(head - way * pull);
        host.Step(15);
        var hand = new Hand(host);
        hand.Press(from, after: 1);
        for (int i = 1; i <= 20; i++) hand.Move(Vector2.Lerp(from, to, i / 20f), after: 1);
        // The ball swings to the front of the figure.
        host.Step(35);
        hand.Lift(after: 1);
    }
}
