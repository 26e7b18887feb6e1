/*
 * Takes a level panel from its first activation to its return after a game. The test builds an
 * item template by hand, gives the panel a fake game and presses the button of the last level. The
 * fake keeps the messager that Open receives, so the test can speak for the game and report its
 * end.
 */
using Engine.Testing;
using vusk;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

namespace YebCore.Tests.Manager;

public class LevelManagerTests : EngineTest
{
    class Game : IFGame
    {
        public int level;
        public Action<string, object[]> say;

        public void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager) => (level, say) = (levelId, messager);
        public void Close() => say("Close", null);
        public GAME_STATE State() => default;
        public void Reset() { }
        public void Pause() { }
        public void Resume() { }
        public void Fail() { }
    }

    [Fact]
    public void A_button_opens_its_level_and_the_panel_comes_back_after_the_end()
    {
        var root = new GameObject("levels").transform;
        var item = new GameObject("level");
        item.transform.SetParent(root);
        item.AddComponent<Button>();
        foreach (string child in new[] { "picture", "number" }) new GameObject(child).transform.SetParent(item.transform);
        item.transform.GetChild(1).gameObject.AddComponent<Label>();

        var panel = new GameObject("panel");
        panel.SetActive(false);
        var levels = panel.AddComponent<LevelManager>();
        var game = new Game();
        (levels.levelItem, levels.levelRoot, levels.levelNum, levels.miniGameCtr) = (item, root, 7, game);
        // Activated after the fields are set, so that code run on activation finds the template,
        // the root and the count.
        panel.SetActive(true);
        Assert.Equal(["1", "2", "3", "4", "5", "6", "7"], root.GetComponentsInChildren<Label>().Select(label => label.text));

        root.GetChild(6).GetComponent<Button>().onClick.Invoke();
        Assert.Equal((7, false), (game.level, panel.activeSelf));
        game.say("Finish", [true]);
        Expect("Finish ?????????");
        game.say("Finish", [true, 51]);
        // At 60 frames a second 170 frames are 2.83 s and 20 more make 3.17 s, so the panel must
        // return about three seconds after the end.
        host.Step(170);
        Assert.False(panel.activeSelf);
        host.Step(20);
        Assert.True(panel.activeSelf);
    }
}
