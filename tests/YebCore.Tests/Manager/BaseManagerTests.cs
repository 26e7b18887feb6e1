/*
 * Checks that managers share one GameObject, which is created on first use in the persistent scene
 * or taken from the scene if one of that name exists.
 */
using Engine.Testing;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

namespace YebCore.Tests.Manager;

public class BaseManagerTests : EngineTest
{
    [Fact]
    public void All_managers_stand_on_one_object_that_outlives_scenes()
    {
        GameObject holder = LuaManager.Instance.gameObject;
        Assert.Equal(("GameManager", "L12", Scenes.persistent), (holder.name, Layers.Name(holder.layer), holder.scene));
        Assert.Same(holder, DebugManager.Instance.gameObject);

        // Told that it ends while it stands still, a manager is found again.
        LuaManager lua = LuaManager.Instance;
        lua.OnDestroy();
        Assert.Same(lua, LuaManager.Instance);

        // Once the holder is really gone, the next access must build a new one instead of
        // returning the dead manager.
        DestroyNow(holder);
        Assert.NotSame(holder, LuaManager.Instance.gameObject);
    }

    [Fact]
    public void An_object_that_a_scene_brings_is_taken_as_it_is()
    {
        // The object must exist before the first access to Instance. It is matched by name and
        // keeps its own layer and scene.
        var placed = new GameObject("GameManager") { layer = 5 };
        Assert.Same(placed, LuaManager.Instance.gameObject);
        Assert.Equal(5, placed.layer);
        Assert.NotSame(Scenes.persistent, placed.scene);
    }
}
