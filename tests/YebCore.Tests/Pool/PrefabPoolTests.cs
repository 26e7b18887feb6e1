/*
 * Checks how objects are lent from pools by template name, given back and finally destroyed. Make
 * builds an object that carries its template's name, by which Recycle finds the pool and Get finds
 * the object. RecycleManager and DelayedDestroy give objects back after a delay, and idle pools
 * are emptied after two minutes.
 */
using Engine.Testing;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Extension;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Pool;

namespace YebCore.Tests.Pool;

public class PrefabPoolTests : EngineTest
{
    class Lent : PoolBehaviour
    {
        public int times;
        public override void OnSpawnFromPool() => times++;
    }

    readonly PrefabPoolManager pools;

    public PrefabPoolTests() => pools = PrefabPoolManager.Instance;

    static GameObject Make(string template)
    {
        var made = new GameObject(template);
        made.AddComponent<PrefabInfo>().prefabName = template;
        made.AddComponent<Lent>();
        return made;
    }

    [Fact]
    public void What_was_given_back_is_lent_again()
    {
        Assert.Null(pools.Get("ball"));
        GameObject ball = Make("ball"), spot = Make("spot"), other = new("other");
        spot.transform.SetParent(ball.transform);
        ball.Recycle();
        // Without a PrefabInfo there is no pool to go to, so this one is destroyed, which takes
        // effect by the next frame.
        other.Recycle();
        host.Step();
        Assert.True(other == null);
        Assert.False(ball.activeSelf);

        Assert.Same(ball, pools.Get("ball"));
        // The spot went back to its own pool when its parent was recycled, so the ball returns
        // without children.
        Assert.Equal((true, 1, 0), (ball.activeSelf, ball.GetComponent<Lent>().times, ball.transform.childCount));
        Assert.Same(spot, pools.Get("spot"));
        Assert.Null(pools.Get("ball"));

        ball.Recycle();
        spot.Recycle();
        // An object destroyed while it lies in the pool must be skipped, not lent.
        DestroyNow(ball);
        Assert.Null(pools.Get("ball"));
    }

    [Fact]
    public void A_pool_that_nobody_asks_for_two_minutes_is_emptied()
    {
        GameObject idle = Make("idle"), wanted = Make("wanted");
        idle.Recycle();
        wanted.Recycle();
        // A frame now lasts 30 / 60 = 0.5 s, so 230 frames are 115 s and 50 more make 140 s.
        // Lending "wanted" in between starts its two minutes afresh.
        Clock.timeScale = 30;
        host.Step(230);
        Assert.True(idle != null);
        wanted = pools.Get("wanted");
        wanted.Recycle();
        host.Step(50);
        Assert.True(idle == null);
        Assert.True(wanted != null);

        pools.Clear();
        // Clear does not destroy at once: what is lent again in the same frame survives.
        Assert.Same(wanted, pools.Get("wanted"));
        wanted.Recycle();
        pools.Clear();
        host.Step(2);
        Assert.True(wanted == null);
    }

    [Fact]
    public void Objects_go_back_after_their_time()
    {
        GameObject stays = Make("stays"), goes = Make("goes"), itself = Make("itself");
        RecycleManager.Instance.RecycleDelay(1, goes.transform);
        // The later, longer request must not put off the first one.
        RecycleManager.Instance.RecycleDelay(5, goes.transform);
        var kept = stays.AddComponent<DelayedDestroy>();
        kept.DelayDestroy(1);
        kept.StopDestroy();
        itself.AddComponent<DelayedDestroy>().bWhenStart = true;
        // 65 frames are 1.08 s, past the delays of one second but before the default delay of
        // "itself", which ends by frame 155.
        host.Step(65);
        Assert.Equal((true, false, true), (stays.activeSelf, goes.activeSelf, itself.activeSelf));
        host.Step(90);
        Assert.False(itself.activeSelf);

        // Given back by other hands, it can be lent and given back later once more.
        kept.DelayDestroy(5);
        // This must also drop the pending five seconds, so that the new delay of one second
        // counts.
        stays.Recycle();
        pools.Get("stays");
        kept.DelayDestroy(1);
        host.Step(65);
        Assert.False(stays.activeSelf);
    }
}
