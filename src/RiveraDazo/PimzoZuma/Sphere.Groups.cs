namespace vuskPimzoZadiEnter;

// Who bursts together.
public partial class Sphere
{
    /// <summary>The linked balls of its colour around it, the one nearest to the hole first.</summary>
    public List<Sphere> GetTheSames()
    {
        Sphere first = this;
        while (first.leader != null && first.leader.type == type) first = first.leader;
        var run = new List<Sphere>();
        for (Sphere ball = first; ball != null && ball.type == type; ball = ball.follower) run.Add(ball);
        return run;
    }

    /// <summary>A ball of all colours takes the colours of its neighbours: the longest group that it makes with them.</summary>
    public List<Sphere> GetTheSamesOfMultiColor()
    {
        Sphere ahead = leader != null && leader.type != Type.Hidden ? leader : null;
        Sphere behind = Usable(follower);
        var groups = new List<List<Sphere>>();
        if (ahead != null && behind != null) groups.Add([.. ahead.GetTheSames(), this, .. behind.GetTheSames()]);
        else if (behind != null)
        {
            groups.Add([this, .. behind.GetTheSames()]);
            if (Usable(behind.follower) is var second && second != null) groups.Add([this, behind, second]);
        }
        else if (ahead != null)
        {
            groups.Add([.. ahead.GetTheSames(), this]);
            if (ahead.leader != null) groups.Add([ahead.leader, ahead, this]);
        }
        return groups.MaxBy(group => group.Count) ?? [];
    }

    static Sphere Usable(Sphere follower) => follower != null && follower.type is not Type.Hidden and not Type.Pusher ? follower : null;

    /// <summary>Its neighbours on both sides, itself between them. A pusher is none.</summary>
    public List<Sphere> GetAroundSpheres(int radius)
    {
        var around = new List<Sphere>();
        Sphere ball = leader;
        for (int i = 0; i < radius && ball != null; i++, ball = ball.leader) around.Add(ball);
        around.Add(this);
        ball = follower;
        for (int i = 0; i < radius && ball != null && ball.type != Type.Pusher; i++, ball = ball.follower) around.Add(ball);
        return around;
    }
}
