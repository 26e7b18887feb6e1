/*
 * Tests two small components of the start-up in a client with a package of its own: one tells Lua
 * scripts which scene was loaded, the other chooses which child of a preview object is shown for
 * the area in the settings.
 */
using System.IO;
using Ostrel.Script;

namespace Client.Tests.Update;

public sealed class StartHelperTests() : ClientTest(SmallPackage.Pack(
    ("settings.json", """{"area_host": "tooalhcsl", "area_addresses": "192.0.2.1;127.0.0.1 ::1"}"""), ("scenes/next.scene", "objects:\n  - name: Next")))
{
    public override void Dispose()
    {
        // The folder is looked up while the client still exists and deleted only after it has
        // ended.
        string folder = Path.GetDirectoryName(Folders.install);
        base.Dispose();
        Directory.Delete(folder, true);
    }

    [Fact]
    public void Scripts_hear_of_scenes_once_they_run()
    {
        new GameObject("Events").AddComponent<GameEngineEventInit>();
        LuaManager scripts = new GameObject("Scripts").AddComponent<LuaManager>();
        host.StepSeconds(1);
        scripts.FixedUpdateFunc = _ => { };
        host.StepSeconds(1);
        ScriptRuntime runtime = LuaEnvironment.LuaEnv;
        // The function must exist before the scene loads. It fills the global told, which is null
        // until then and so serves as the sign to wait for.
        runtime.Run("function OnSceneLoadStrArgs(text) told = text end");
        host.StepSeconds(1);
        // An additive load keeps the objects that carry the events and scripts.
        Scenes.Load("next", SceneMode.Additive);
        Until(() => runtime.Global<string>("told") is not null, "the scene's name");
        Assert.Equal("next|Additive", runtime.Global<string>("told"));
    }

    [Fact]
    public void The_player_sees_what_belongs_to_the_area()
    {
        LoadPrevewer previews = new GameObject("Previews").AddComponent<LoadPrevewer>();
        foreach (int _ in new int[3]) new GameObject("child").transform.SetParent(previews.transform);
        bool[] Shown() => Enumerable.Range(0, 3).Select(i => previews.transform.GetChild(i).gameObject.activeSelf).ToArray();
        Until(() => !Shown()[0], "the choice");
        Assert.Equal([false, true, false], Shown());
    }
}
