/*
 * Checks the pools of copies: the general one by bundle, the one by category, and the one by
 * template and use. Copies are told apart by identity, so a test can see whether a returned one
 * was kept, replaced or destroyed. The constructor prepares the pool and starts the client, and
 * Get fetches several copies at once for the tests of the general pool.
 */
using GenericObjectPool;
using Ostrel.Base;
using GameObjectPool = Ostrel.Base.GameObjectPool;

namespace Client.Tests.Bundles;

public sealed class PoolTests : BundleTest
{
    const string Lamp = "parts/lamp.prefab";

    public PoolTests()
    {
        GameObjectPool.Initialize();
        Begin();
    }

    List<(EngineObject found, bool wasUsed)> Get(string bundle, int count)
    {
        var answers = new List<(EngineObject, bool)>();
        // The asset name alternates between null and empty, which have to mean the same. All
        // requests are made before any wait, so they are open together.
        for (int i = 0; i < count; i++) GameObjectPool.GetAsync(bundle, i % 2 == 0 ? null : "", (found, wasUsed) => answers.Add((found, wasUsed)), false);
        Assert.Empty(answers);
        Until(() => answers.Count == count, bundle);
        return answers;
    }

    [Fact]
    public void Copies_come_back_and_are_used_again()
    {
        List<(EngineObject found, bool wasUsed)> two = Get(Lamp, 2);
        Assert.All(two, t => Assert.False(t.wasUsed));
        Assert.Equal(Lamp, GameObjectPool.GetABNameViaObj(two[0].found));
        GameObjectPool.Release(two[0].found);
        GameObjectPool.Release(two[1].found);
        // This copy is destroyed while it lies in the pool, so the next request has to pass over
        // it and return the first one, inactive and without a parent.
        DestroyNow(two[1].found);
        (EngineObject again, bool wasUsed) = Get(Lamp, 1)[0];
        var lamp = (GameObject)again;
        Assert.True(wasUsed && again == two[0].found && !lamp.activeSelf && lamp.transform.parent == null);

        GameObjectPool.Release(again);
        // The first release ends the link between copy and pool, so the second finds no pool and
        // is only logged.
        GameObjectPool.Release(again);
        Expect("object pool not found, object name: Lamp");
        EngineObject lost = Get(Lamp, 1)[0].found;
        // Destroyed while in use, the copy cannot go back. Its release is logged and marks the
        // pool as corrupted until it is cleared, after which a new copy is made.
        DestroyNow(lost);
        GameObjectPool.Release(lost);
        Expect("Release obj is null! ");
        Assert.Equal([Lamp], GameObjectPool.CorruptedObjectPools());
        GameObjectPool.ClearCorruptedObjectPools();
        Assert.Empty(GameObjectPool.CorruptedObjectPools());
        Assert.Equal("Lamp(Clone)", Get(Lamp, 1)[0].found.name);
    }

    [Fact]
    public void Callbacks_that_fail_and_missing_assets_get_nothing()
    {
        var answers = new List<EngineObject>();
        GameObjectPool.GetAsync(Lamp, "", (found, _) =>
        {
            answers.Add(found);
            if (found != null) throw new InvalidOperationException("a fault of this callback");
        }, false);
        // When the callback throws on receiving its copy, it is called a second time with null, so
        // the answers are the copy and then null.
        Until(() => answers.Count == 2, "the second call");
        Assert.True(answers[1] == null);
        Expect("Process error:");
        // One that fails at both calls does not keep the next one waiting.
        GameObjectPool.GetAsync(Lamp, "", (_, _) => throw new InvalidOperationException("a fault of this callback"), false);
        GameObjectPool.GetAsync(Lamp, "", (found, _) => answers.Add(found), false);
        // A single step is enough, since the template is loaded already; the request behind the
        // failing one gets its copy in that step.
        host.Step(1);
        Assert.True(answers.Count == 3 && answers[2] != null);
        Expect("Process error:");
        Expect("a fault of this callback");
        // A template that somebody destroyed is loaded again.
        DestroyNow(Load<GameObject>(Lamp));
        Assert.Equal("Lamp(Clone)", Get(Lamp, 1)[0].found.name);
        Expect("缓存池损坏");
        GameObjectPool.Clear(true);
        Assert.Equal("Lamp(Clone)", Get(Lamp, 1)[0].found.name);
    }

    [Fact]
    public void A_category_keeps_so_many_and_gives_back_the_oldest()
    {
        CachedGameObjectPool.AllMaxCachedCount = 2;
        var three = new List<EngineObject>();
        for (int i = 0; i < 3; i++) GameObjectPool.GetAsyncWithCache("props", Lamp, "", (found, _) => three.Add(found), false);
        Until(() => three.Count == 3, "three copies");
        // With a limit of 2, the third release pushes out the oldest: 0 and 1 are kept, then 1 and
        // 2.
        foreach (EngineObject one in three) GameObjectPool.ReleaseWithCache("props", one);
        EngineObject next = null;
        GameObjectPool.GetAsyncWithCache("props", Lamp, "", (found, _) => next = found, false);
        // The oldest kept copy is handed out first, and within the call itself, since there is no
        // wait before the check.
        Assert.True(next == three[1]);
        // The limit is static and would otherwise reach into other tests.
        CachedGameObjectPool.AllMaxCachedCount = 60;
    }

    [Fact]
    public void Battle_copies_are_limited_by_template_and_use()
    {
        PrefabObjPool<GameObject, PoolType> pool = GameObjectPool.GetPrefabPool();
        var template = new GameObject("Spark", typeof(ParticleSystem));
        GameObject plain = GameObjectPool.GetPrefabPoolGameObject(template, PoolType.BuffFx, null, false);
        GameObjectPool.ReleasePrefabPoolGameObject(PoolType.BuffFx, plain);
        // Until its use is switched on, the pool keeps nothing. The copy is gone only after a
        // step, because destruction is delayed.
        host.Step(1);
        Assert.True(plain == null);

        pool.SetActive(PoolType.BuffFx, true);
        pool.SetMaxCachedCount(PoolType.BuffFx, 2);
        GameObject[] out3 = Enumerable.Range(0, 3).Select(_ => GameObjectPool.GetPrefabPoolGameObject(template, PoolType.BuffFx, null, false)).ToArray();
        foreach (GameObject one in out3) GameObjectPool.ReleasePrefabPoolGameObject(PoolType.BuffFx, one);
        // With a limit of 2 the release of the third destroys the first, here without waiting for
        // a step.
        Assert.True(out3[0] == null && out3[2] != null);
        GameObjectPool.ReleasePrefabPoolGameObject(PoolType.BuffFx, out3[2]);
        Expect("was given back already");
        GameObject again = GameObjectPool.GetPrefabPoolGameObject(template, PoolType.BuffFx, null, false);
        // The last one given back comes out first, unlike in the category pool, and it is active
        // with its particles playing again.
        Assert.True(again == out3[2] && again.activeInHierarchy && again.GetComponent<ParticleSystem>().isPlaying);

        // One that is out while its pool is cleared still goes when it is given back.
        pool.ClearPool(PoolType.BuffFx, true);
        // This request sets the pool up anew after the clearing, so the old copy meets a pool that
        // did not hand it out, and it must be destroyed, not kept.
        GameObjectPool.GetPrefabPoolGameObject(template, PoolType.BuffFx, null, false);
        GameObjectPool.ReleasePrefabPoolGameObject(PoolType.BuffFx, again);
        host.Step(1);
        Assert.True(again == null);
    }
}
