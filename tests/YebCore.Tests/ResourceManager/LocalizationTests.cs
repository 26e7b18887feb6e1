/*
 * Fills the shared text table by hand and reads one key in several languages. The table must be
 * loaded after its entries are set. Dispose drops the shared instance so that other tests start
 * without these texts.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace YebCore.Tests.ResourceManager;

public class LocalizationTests : AppTest
{
    public override void Dispose()
    {
        Localization.ClearInstance();
        base.Dispose();
    }

    [Fact]
    public void Texts_come_in_the_player_s_language()
    {
        StartApp();
        Assert.Equal((0, "", ""), (Localization.GetCount(), Localization.GetByKey("size"), Localization.GetByKey("size", 1)));
        // The second entry repeats the key at index 1: it is reported, and the first one's text
        // stays in use.
        Localization.s_instance.configs = [new() { key = "size", en_us = "{0} MB", zh_tw = "x" }, new() { key = "size", en_us = "twice" }];
        Localization.Load();
        Expect("already has key: size at line 1");
        string In(LanguageType language)
        {
            ResourceLoad.CurLang = language;
            return Localization.GetByKey("size", 5);
        }
        // The last call leaves zh_tw as the current language, which is what the restart below must
        // find.
        Assert.Equal(("5 MB", "5 MB", "", ""), (In(LanguageType.None), In(LanguageType.en_us), In(LanguageType.zh_cn), In(LanguageType.zh_tw)));

        // The choice outlives the app.
        StartApp();
        Assert.Equal(LanguageType.zh_tw, ResourceLoad.CurLang);
    }
}
