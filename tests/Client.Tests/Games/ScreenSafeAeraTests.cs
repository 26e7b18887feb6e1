/*
 * Checks the size that ScreenSafeAera gives a panel, once with the client's real scripts and once
 * with scripts that raise errors. MakePanel hands the script runtime to MiniLuaManager before it
 * adds the component, then steps two frames so that the size is set when the caller reads it.
 */
using System.IO;
using Ostrel.Script;
using Ostrel.Sdk;
using Packer;
using vusk.MiniGameBase;

namespace Client.Tests.Games;

public sealed class ScreenSafeAeraTests : ClientTest
{
    public ScreenSafeAeraTests() : base(ProjectContent.InstallFolder) => BasicPhone.Register();

    [Fact]
    public void A_panel_fills_the_screen_but_not_a_phone_that_unfolds()
    {
        Scenes.Load("main");
        // The scripts need some frames to start, and MakePanel needs their luaEnv.
        Until(() => LuaManager.Instance != null && LuaManager.Instance.UpdateFunc is not null, "the scripts' start");
        Rectangle place = MakePanel(LuaManager.Instance.luaEnv);
        Assert.Equal(new Vector2(1080, 1920), place.rect.size);

        string answers = Folders.persistent + "/answers.json";
        File.WriteAllText(answers, """{"com.ostrel.GameActivity.isFoldable": {"returns": true}}""");
        // The phone must call itself foldable before the resolution changes. The panel exists
        // already, so its new size shows that it adapts while it lives.
        Phone.UseAnswers(answers);
        Screen.SetResolution(1600, 1920);
        host.Step(2);
        Assert.Equal((new Vector2(720, 1280), Vector2.zero), (place.rect.size, place.anchoredPosition));
    }

    [Fact]
    public void A_panel_fills_the_screen_though_the_scripts_fail()
    {
        using var scripts = new ScriptRuntime();
        // Entries in package.loaded are what require returns, so these tables take the place of
        // the real modules. Each error has its own text, which lets the test tell that both
        // functions were called and that neither kept the panel from its size.
        scripts.Run("""
            package.loaded.vusk_screen_safearea = { Init = function() error('no beginning') end }
            package.loaded.screen_util = { IsFoldableScreen = function() error('no answer') end }
            """);
        Assert.Equal(new Vector2(1080, 1920), MakePanel(scripts).rect.size);
        Expect("no beginning");
        Expect("no answer");
    }

    Rectangle MakePanel(ScriptRuntime scripts)
    {
        MiniLuaManager.Instance.Create(scripts);
        var canvas = new GameObject("canvas", typeof(Canvas));
        var panel = new GameObject("panel", typeof(Rectangle));
        panel.transform.SetParent(canvas.transform, false);
        panel.AddComponent<ScreenSafeAera>();
        host.Step(2);
        return (Rectangle)panel.transform;
    }
}
