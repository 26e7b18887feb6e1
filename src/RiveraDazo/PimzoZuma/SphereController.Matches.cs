using System.Collections;

namespace vuskPimzoZadiEnter;

// Bursts, gaps and what follows from them.
public partial class SphereController
{
    /// <summary>Parts that will be pulled back after a moment.</summary>
    static int waitingToReverse;

    public void Insert(Sphere sphere, int index)
    {
        spheres.Insert(index, sphere);
        Count(sphere, 1);
        if (sphere.type == Sphere.Type.MultiColor) listMultiColors.Add(sphere);
        sphere.onDestroyed += OnSphereDestroyed;
    }

    void OnSphereDestroyed(Sphere sphere)
    {
        int place = spheres.IndexOf(sphere);
        if (place < 0) return;
        spheres.RemoveAt(place);
        if (place == 0 && sphere.type != Sphere.Type.Pusher) isFrontLost = sphere.isFallingHole;
        Count(sphere, -1);
        listPushers.Remove(sphere);
        listMultiColors.Remove(sphere);
        if (spheres.Count > 0 || !completeSpawning) return;
        if (!isFrontLost) GiveComplimentOnComplete(sphere);
        MainController.instance.OnCompletePath(index);
    }

    public void ChangeSphereType(Sphere sphere, Sphere.Type newType)
    {
        Count(sphere, -1);
        sphere.type = newType;
        if (sphere.isNormal) Count(newType, 1);
    }

    /// <summary>Closes what can be closed, then lets burst what has come together at a ball.</summary>
    public void OnListSpheresChanged(Sphere sphere, int minForExploding)
    {
        ArrangeSpheres(false);
        // Otherwise it is tested once the parts have met.
        if (!GameState.IsNormal()) return;
        if (TryExplode(sphere, minForExploding) || sphere.type == Sphere.Type.MultiColor) return;
        for (int i = listMultiColors.Count - 1; i >= 0; i--)
            if (TryExplode(listMultiColors[i], Sphere.Alike)) return;
    }

    bool TryExplode(Sphere sphere, int min)
    {
        List<Sphere> group = sphere.type == Sphere.Type.MultiColor ? sphere.GetTheSamesOfMultiColor() : sphere.GetTheSames();
        if (group.Count < min || group[0].type == Sphere.Type.Hidden) return false;
        ExplodeBalls(group);
        return true;
    }

    public void OnBombTouchSphere(Sphere sphere) => ExplodeBalls(sphere.GetAroundSpheres(2));

    public void ExplodeBalls(List<Sphere> balls)
    {
        if (balls[0].iceLayer == 0) Uncover(balls[0].leader);
        if (balls[^1].iceLayer == 0) Uncover(balls[^1].follower);
        foreach (Sphere ball in balls)
        {
            ball.willExplode = ball.iceLayer == 0;
            if (ball.willExplode) ball.status = Sphere.Status.Exploding;
        }
        foreach (Sphere ball in balls)
            if (ball.willExplode) ball.Explode();
            else ball.BreakIce();
        BallShooter.instance.UpdateBalls();
        ArrangeSpheres(true);
        MainController.instance.GiveCompliment(balls);
        MainController.instance.SpawnRandomItem(balls);
        Sound.Play(Sound.Others.Match, 0.5f);
    }

    static void Uncover(Sphere neighbour)
    {
        if (neighbour == null) return;
        neighbour.RevealHiddenSphere();
        neighbour.BreakIce();
    }

    /// <summary>Decides at each gap whether the balls before it stand still or are pulled back.</summary>
    /// <param name="isExploding">A burst has just made the gap: they wait a moment first.</param>
    public void ArrangeSpheres(bool isExploding)
    {
        for (int i = 0; i < spheres.Count; i++)
        {
            Sphere tail = spheres[i];
            if (tail.type == Sphere.Type.Pusher || tail.follower != null || tail.status != Sphere.Status.Moving) continue;
            Sphere next = i + 1 < spheres.Count ? spheres[i + 1] : null;
            // It makes room for a ball that joins; stopped, it would never be out of its way. That ball asks again once it is there.
            if (next != null && next.status == Sphere.Status.Joining) continue;
            if (next == null)
            {
                if (DistanceToLast() >= Sphere.Room) tail.GetHead().Run(0);
            }
            else if (next.type == tail.type || next.type is Sphere.Type.Pusher or Sphere.Type.MultiColor || tail.type == Sphere.Type.MultiColor)
            {
                Reverse(tail, isExploding);
                return;
            }
            else tail.GetHead().Run(0);
        }
    }

    public void Reverse(Sphere tail, bool isExploding)
    {
        GameState.BeginReversing();
        if (!isExploding)
        {
            DoReverse(tail);
            return;
        }
        tail.GetHead().Run(0);
        StartTask(ReverseSoon(tail));
    }

    IEnumerator ReverseSoon(Sphere tail)
    {
        waitingToReverse++;
        yield return Wait.Seconds(0.3f);
        waitingToReverse--;
        if (tail != null && tail.status == Sphere.Status.Moving && tail.follower == null) DoReverse(tail);
        else GameState.EndReversing();
    }

    public static void DoReverse(Sphere tail) => tail.GetHead().Run(Sphere.REVERSE_SPEED, -1);

    /// <summary>
    /// A bomb may take away a part that is on its way back, or all that is behind it. Nobody meets then, and without this the
    /// cannon would stay silent.
    /// </summary>
    void EndLostReversing()
    {
        if (!GameState.IsReversing() || GameState.IsBackwarding() || waitingToReverse > 0) return;
        if (spheres.Count > 0 && spheres[^1].GetHead() is var head && head.direction == -1) head.Run(defaultSpeed, 1);
        if (!MainController.instance.sphereControllers.Any(chain => chain.spheres.Exists(ball => ball.direction == -1))) GameState.EndReversing();
    }
}
