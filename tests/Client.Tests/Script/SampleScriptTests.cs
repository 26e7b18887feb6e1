/*
 * Starts the installed client at its main scene, waits for the scripts and works the menu by its
 * buttons. Buttons reads the captions afresh from the Menu object at each call, so comparing two
 * readings shows whether the menu has come back. Press calls the click event directly.
 */
using Ostrel.Script;
using Ostrel.Sdk;
using Packer;

namespace Client.Tests.Script;

/// <summary>The client as a player starts it.</summary>
public sealed class SampleScriptTests() : ClientTest(ProjectContent.InstallFolder)
{
    [Fact]
    public void Every_page_of_the_menu_opens_and_closes()
    {
        // Registered before the scene is loaded, so that it is in place when the scripts start.
        BasicPhone.Register();
        Scenes.Load("main");
        Until(() => LuaManager.Instance != null && LuaManager.Instance.UpdateFunc is not null, "the scripts' start");
        LuaManager.Instance.luaEnv.Run("require('menu').toggle()");
        string[] pages = Buttons();
        Assert.NotEmpty(pages);
        foreach (string page in pages)
        {
            Press(page);
            host.Step(90);
            Assert.Contains("Back", Buttons());
            Press("Back");
            host.Step(2);
            Assert.Equal(pages, Buttons());
        }
        // A page whose close function fails must still give way to the menu.
        LuaManager.Instance.luaEnv.Run("require('menu').show { title = 'Broken', open = function() end, close = function() error('stuck') end }");
        host.Step(2);
        Press("Back");
        host.Step(2);
        Expect("stuck");
        Assert.Equal(pages, Buttons());
    }

    static Button[] All() => GameObject.Find("Menu").GetComponentsInChildren<Button>();
    /// <summary>
    /// A button without a label counts as an empty text, so it stays in the comparison.
    /// </summary>
    static string TextOf(Button button) => button.GetComponentInChildren<Label>().Exists(out Label label) ? label.text : "";
    static string[] Buttons() => All().Select(TextOf).ToArray();
    static void Press(string text) => All().First(b => TextOf(b) == text).onClick.Invoke();
}
