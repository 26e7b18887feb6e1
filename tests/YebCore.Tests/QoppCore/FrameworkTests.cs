/*
 * Checks the shared services of the framework: the managers on their common object, the chosen
 * language, loading by name and reading JSON members. Managers are created on first access and
 * held statically, so the first test ends them itself. Several cases show what a caller gets when
 * a folder, resource or member is missing.
 */
using System.Text.Json.Nodes;
using Engine.Testing;
using ZizedOzoziru.QoppCore;
using AheadLoader = ZizedOzoziru.QoppCore.ResourceManager;

namespace YebCore.Tests.QoppCore;

public class FrameworkTests : EngineTest
{
    [Fact]
    public void Managers_live_on_one_object_until_all_are_ended()
    {
        var placed = new GameObject("GameManager");
        SoundManager sound = InstanceManager.Sound;
        Assert.Same(placed, sound.gameObject);
        Assert.Same(sound, InstanceManager.Sound);
        // GetManager looks up without creating; the Recycle property below is what adds the
        // manager.
        Assert.Null(InstanceManager.Instance.GetManager<RecycleManager>(InstanceManager.RecycleName));
        Assert.Same(placed, InstanceManager.Recycle.gameObject);
        InstanceManager.Destroy();
        // No frame is stepped in between, so Destroy must take effect at once.
        Assert.True(placed == null);
        Assert.NotSame(sound, InstanceManager.Sound);
        InstanceManager.Destroy();
    }

    [Fact]
    public void The_language_counts_though_there_is_no_folder_to_keep_it_in()
    {
        ResourceLoad.InitResourceLoad();
        Assert.Equal((LanguageType.Zh_cn, "zh_cn"), (ResourceLoad.CurLang, ResourceLoad.GetLanguageMark()));
        Assert.Empty(warnings);
        ResourceLoad.CurLang = LanguageType.En;
        // The choice holds for the running game even though saving it fails, which is reported as
        // a warning.
        Assert.Equal((LanguageType.En, "en"), (ResourceLoad.CurLang, ResourceLoad.GetLanguageMark()));
        Assert.StartsWith("save config error ", Assert.Single(warnings));
        ResourceLoad.CurLang = LanguageType.None;
        Assert.Equal("", ResourceLoad.GetLanguageMark());
    }

    [Fact]
    public void Resources_by_name_are_none_but_who_waits_is_called()
    {
        Assert.Null(ResourceLoad.LoadPrefab("knife"));
        // This path must log an error, unlike the bare name before it.
        Assert.Null(ResourceLoad.LoadPrefab("assets/knife"));
        Expect("LoadPrefab error ! name = assets/knife，资源不存在或者有问题");
        Assert.Null(ResourceLoad.LoadTextAsset("words"));
        int called = 0;
        ResourceLoad.PreloadResource(["knife"], false, "", () => called++);
        AheadLoader.Preload(["fonts/none"], "", () => called++);
        AheadLoader.Preload(["fonts/none"], "stopped", () => called++);
        AheadLoader.StopPreloadTaskByName("stopped");
        host.Step(30);
        // Two of the three callbacks arrive though nothing could be loaded; the third belonged to
        // the stopped task.
        Assert.Equal(2, called);
    }

    [Fact]
    public void A_missing_member_is_an_error_here()
    {
        var data = new JsonObject { ["gold"] = null };
        // A member that is present but null gives the type's default, here 0, whereas an absent
        // one throws.
        Assert.Equal(0, ParseUtil.GetJsonValue<int>(data, "gold"));
        Assert.Throws<KeyNotFoundException>(() => ParseUtil.GetJsonValue<int>(data, "silver"));
    }
}
