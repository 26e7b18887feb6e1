using WeaponStormEnter;

namespace Games.Tests;

public class WeaponStormTests : ClientTest
{
    /// <summary>Where the thumb rests, and how far it drags.</summary>
    static readonly Vector2 rest = new(540, 420);
    const float Drag_ = 180;

    readonly Random random = new(1);
    float miss;

    /// <summary>A game that is closed leaves nothing for the next test.</summary>
    public override void Dispose()
    {
        Leave();
        base.Dispose();
    }

    static Transform hero => PlayerMgr.Instance.ItemView is { ItemGO: var o } && o != null ? o.transform : null;

    /// <summary>Walks where somebody who plays well would, with a hand that misses a little.</summary>
    Fingers Clever(int frame)
    {
        if (frame < 10 || hero == null) return null;
        if (frame == 10) return rest;
        if (frame % 15 == 0) miss = random.Next(-12, 13);
        Vector3 way = Rotation.Euler(0, miss, 0) * Way();
        return rest + new Vector2(way.x, way.z) * Drag_;
    }

    static Vector3 Way()
    {
        Vector3 here = hero.position;
        int ring = WeaponMgr.Instance.followPlayerItemList.Count;
        var foes = EnemyMgr.Instance.ItemViewList.Select(e => e.ItemGO).ToList();
        if (EnemyMgr.Instance.BossItem is { isDead: false } boss) foes.Add(boss.ItemGO);
        Vector3[] hunters = [.. foes.Where(o => o != null && o.activeInHierarchy).Select(o => o.transform.position).OrderBy(at => Vector3.Distance(at, here))];
        Vector3[] swords = [.. WeaponMgr.Instance.itemViewList.Where(s => s.ItemGO != null && s.ItemGO.activeInHierarchy && s.State == WeaponState.WaitPick).Select(s => s.Trans.position).OrderBy(at => Vector3.Distance(at, here))];
        float near = hunters.Length > 0 ? Vector3.Distance(hunters[0], here) : float.MaxValue;
        if (near < (ring > 12 ? 1.6f : 2.6f)) return Flee(here, hunters);
        if (swords.Length > 0 && ring < 20) return To(here, swords[0]);
        if (hunters.Length > 0) return To(here, hunters[0]);
        return To(here, here + Vector3.forward * 3);
    }

    static Vector3 To(Vector3 here, Vector3 there)
    {
        var path = new NavigationPath();
        if (Navigation.Nearest(there, out Vector3 ground, 3)) there = ground;
        if (Navigation.FindPath(here, there, path) != PathState.None && path.corners.Count > 1) there = path.corners[1];
        return ((there - here) with { y = 0 }).normalized;
    }

    static Vector3 Flee(Vector3 here, Vector3[] hunters)
    {
        Vector3 best = Vector3.zero;
        float most = float.MinValue;
        for (int turn = 0; turn < 360; turn += 20)
        {
            Vector3 way = Rotation.Euler(0, turn, 0) * Vector3.forward, there = here + way * 1.2f;
            if (!Navigation.Nearest(there, out Vector3 ground, 0.3f) || Vector3.Distance(ground with { y = 0 }, there with { y = 0 }) > 0.15f) continue;
            float worth = hunters.Take(4).Sum(h => -1 / MathF.Max(0.1f, Vector3.Distance(h, there)));
            if (worth > most) (most, best) = (worth, way);
        }
        return best;
    }

    [Theory, MemberData(nameof(Levels), 24)]
    public void Whoever_gathers_swords_wins(int level) => Assert.True(Play("weaponstorm", level, Clever, level == 1 ? "weaponstorm-win" : null, seconds: 120));
}
