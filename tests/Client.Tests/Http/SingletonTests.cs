/*
 * Checks how single objects come into being: CHttp next to its task executor, a component
 * singleton that is found in the scene, and MonoSingletonCreator, which places objects along a
 * path of names. The last test covers the shared EventMgr, namely which listeners a dispatch
 * reaches, in which order, and what happens when one throws.
 */
using Engine.Testing;
using Ostrel.Base;

namespace Client.Tests.Http;

public class SingletonTests : EngineTest
{
    public class Bell : Ostrel.Script.Singleton<Bell>;

    [MonoSingletonPath("Managers/Lamps")]
    public class Lamp : Component;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_facade_is_bound_whoever_comes_first(bool executorFirst)
    {
        // One run makes the executor before the facade, the other starts with the facade. The
        // private field, read by reflection, has to be filled in both.
        if (executorFirst) RunableTaskExecutor.Initialize();
        CHttp http = CHttp.Instance;
        Assert.Same(http, CHttp.Instance);
        Assert.NotNull(typeof(CHttp).GetField("m_pCoroutinePoolExcutor", System.Reflection.BindingFlags.NonPublic | System.Reflection.BindingFlags.Instance).GetValue(http));
    }

    [Fact]
    public void A_component_singleton_is_found_or_made_and_ends_for_good()
    {
        var bell = new GameObject("Bell").AddComponent<Bell>();
        Assert.Same(bell, Bell.Instance);
        Assert.Same(bell, Bell.InstanceThreadSafe);
        // The end of a second bell must leave the first in place. The end of the first is final:
        // the bell added later is not taken.
        DestroyNow(new GameObject("Second", typeof(Bell)));
        Assert.Same(bell, Bell.Instance);
        DestroyNow(bell.gameObject);
        new GameObject("Another").AddComponent<Bell>();
        Assert.Null(Bell.Instance);
    }

    [Fact]
    public void The_creator_places_objects_along_a_path()
    {
        // With false as second argument a missing path gives null; with true, as for A/B/C below,
        // the whole chain is made.
        Assert.Null(MonoSingletonCreator.FindGameObject("Managers/Lamps", false, true));
        var managers = new GameObject("Managers");
        Lamp lamp = MonoSingletonCreator.CreateMonoSingleton<Lamp>();
        Assert.Same(managers.transform, lamp.transform.parent);
        Assert.Same(lamp, MonoSingletonCreator.CreateMonoSingleton<Lamp>());
        GameObject leaf = MonoSingletonCreator.FindGameObject("A/B/C", true, true);
        Assert.Equal(("C", "B", "A"), (leaf.name, leaf.transform.parent.name, leaf.transform.root.name));
        Assert.Equal(Scenes.persistent, leaf.scene);
    }

    [Fact]
    public void Events_reach_each_listener_once_in_order()
    {
        var heard = new List<string>();
        EventMgr bus = EventMgr.Instance;
        Action<int> first = level => heard.Add("first " + level), second = null;
        // Takes itself off while the bus is calling it, so it hears 2 but not 3. The variable is
        // set to null first because the lambda refers to it.
        second = level => { heard.Add("second " + level); bus.RemoveEvent("QualityLevelChanged", second); };
        bus.AddEvent("QualityLevelChanged", first);
        bus.AddEvent("QualityLevelChanged", second);
        // Added twice, yet heard once for each level, and a single removal ends it.
        bus.AddEvent("QualityLevelChanged", first);
        bus.DispatchEvent("QualityLevelChanged", 2);
        bus.DispatchEvent("QualityLevelChanged", 3);
        bus.RemoveEvent("QualityLevelChanged", first);
        bus.DispatchEvent("QualityLevelChanged", 4);
        Assert.Equal(["first 2", "second 2", "first 3"], heard);

        Action broken = () => throw new InvalidOperationException("its own error");
        bus.AddEvent("Fault", broken);
        // A listener's error reaches the caller of DispatchEvent. The bus is shared, so the
        // listener is removed afterwards.
        Assert.Throws<InvalidOperationException>(() => bus.DispatchEvent("Fault"));
        bus.RemoveEvent("Fault", broken);
    }
}
