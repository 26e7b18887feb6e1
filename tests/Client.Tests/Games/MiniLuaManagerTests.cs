/*
 * Tests which script runtime MiniLuaManager works with and who ends it. A runtime passed in by the
 * client is borrowed and survives both restart and disposal, while with null the manager makes its
 * own and ends it on either occasion. The constructor starts a host in a temporary folder and
 * writes two modules there as text files, which the manager's own runtime then loads.
 */
using System.IO;
using Engine.Testing;
using vusk.MiniGameBase;

namespace Client.Tests.Games;

/// <summary>The client lies in a folder whose path has "Assets" in it, too.</summary>
public class MiniLuaManagerTests : EngineTest
{
    public MiniLuaManagerTests() : base(new HostOptions { installFolder = Directory.CreateTempSubdirectory("Assets-").FullName })
    {
        // The modules count their runs in globals, which tells a fresh load from a cached one.
        Write("common/vusk_common_game_ctrl", "common = (common or 0) + 1");
        Write("sample.panel", "loads = (loads or 0) + 1  return 'panel ' .. loads");
    }

    static void Write(string module, string text)
    {
        // Dots in a module's name stay in the file name: sample.panel is read from
        // sample.panel.txt.
        string file = Folders.data + "/RiveraDazo/" + module + ".txt";
        Directory.CreateDirectory(Path.GetDirectoryName(file));
        File.WriteAllText(file, text);
    }

    static MiniLuaManager manager => MiniLuaManager.Instance;

    public override void Dispose()
    {
        // Read while the host still exists; the folder is deleted only after the host is gone.
        string folder = Folders.install;
        base.Dispose();
        Directory.Delete(folder, true);
    }

    [Fact]
    public void The_clients_runtime_outlives_the_manager()
    {
        using var scripts = new ScriptRuntime();
        bool called = false;
        manager.CreateAsync(scripts, () => called = true);
        Assert.True(called);
        Assert.Same(scripts, manager.GetLuaEnv());
        manager.Restart();
        Assert.Same(scripts, manager.GetLuaEnv());
        MiniLuaManager.Dispose();
        // Checked after a step, so that an end put off to the next frame would show as well.
        host.Step();
        Assert.False(scripts.disposed);
    }

    [Fact]
    public void An_own_runtime_finds_its_modules_and_ends_with_the_manager()
    {
        bool called = false;
        manager.CreateAsync(null, () => called = true);
        Assert.True(called);
        ScriptRuntime own = manager.GetLuaEnv();
        // The common module has already run once, though no script asked for it.
        Assert.Equal([1.0, "panel 1"], manager.SafeDoString("return common, require('sample.panel')"));
        manager.ReloadScript("sample.panel");
        // Reloading runs the module's text again, where a plain require would return the cached
        // result.
        Assert.Equal([2.0], manager.SafeDoString("return loads"));

        manager.Restart();
        Assert.True(own.disposed);
        own = manager.GetLuaEnv();
        // The count starts anew because the globals went with the old runtime.
        Assert.Equal(["panel 1"], manager.SafeDoString("return require('sample.panel')"));
        MiniLuaManager.Dispose();
        host.Step();
        Assert.True(own.disposed);
    }

    [Fact]
    public void What_fails_in_a_script_is_logged()
    {
        manager.Create(null);
        // A script that cannot be compiled gives null and a log entry instead of an exception, and
        // the runtime stays usable.
        Assert.Null(manager.SafeDoString("return ("));
        Expect("ScriptException");
        Assert.Equal([3.0], manager.SafeDoString("return 3"));
        Assert.Equal("", manager.GetAllFilesAndDertorys(Folders.data + "/RiveraDazo/", "missing"));
    }
}
