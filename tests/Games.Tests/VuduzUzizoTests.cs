/*
 * Plays levels in the running client to check that a right answer alone ends a level, and that the
 * list of levels is complete in both languages. Open, Press, Waits and Solve of the base class do
 * the touching and waiting, and InGame runs direct calls within the scope of the game.
 */
using vusk;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;
using vuskVuduzUzizo.Scripts.Common;
using vuskVuduzUzizo.Scripts.Vusk;

namespace Games.Tests;

/// <summary>The collection of brain-teasers in the client. Puzzles have tests of their own in files beside this one.</summary>
public class VuduzUzizoTests : VuduzUzizoTest
{
    [Fact]
    public void A_solved_level_ends_once_and_only_itself()
    {
        Open(template: 90);
        Press("Mouse");
        Assert.True(Waits("ResultPanel", 240));
        Press("Elephant");
        host.Step(60);
        // Begun anew while it was ending: nothing is solved any more.
        InGame(VuduzUzizoEnter.Instance.Reset);
        // The elephant's answer was already on its way to the result when the level was reset; a
        // timer left over would bring the panel within these frames.
        Assert.True(Waits("ResultPanel", 240));
        Assert.Single(FindObjects<Label>(), label => label.name == "Text_Title");

        Solve(() => Press("Elephant"));
        InGame(VuduzUzizoEnter.Instance.Finish);
        Assert.Equal(GAME_STATE.FINISH, VuduzUzizoEnter.Instance.State());
        Assert.Empty(errors);
    }

    [Fact]
    public void Every_place_has_a_level_with_texts_in_both_languages()
    {
        Open(template: 90);
        foreach (LanguageType language in new[] { LanguageType.zh_cn, LanguageType.en_us })
        {
            InGame(() =>
            {
                ResourceLoad.CurLang = language;
                LevelConfig.Instance.ChangeLanguage();
            });
            List<LevelInfo> infos = LevelConfig.Instance.Infos(language);
            // Open finds a level by its place in this list, so its length must match the number of
            // levels.
            Assert.Equal(LevelMgr.Instance.MaxLevel, infos.Count);
            Assert.All(infos, info => Assert.True(info.Title != "" && info.Hint != "" && info.TAG != "", "texts of " + info.Index));
        }
    }
}
