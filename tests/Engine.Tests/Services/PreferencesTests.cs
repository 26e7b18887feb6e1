using System.IO;
using Engine.Testing;

namespace Engine.Tests;

public class PreferencesTests : EngineTest
{
    string file => Folders.persistent + "/preferences.json";

    [Fact]
    public void Values_keep_their_kind_and_come_back_from_the_file()
    {
        Preferences.SetInt("gold", 7);
        Preferences.SetFloat("volume", 0.1f);
        Preferences.SetText("name", "小明 \"x\"");
        Assert.Equal(3, Preferences.GetInt("name", 3));
        Preferences.Save();

        Preferences.Reset();
        Assert.Equal(7, Preferences.GetInt("gold"));
        Assert.Equal(0.1f, Preferences.GetFloat("volume"));
        Assert.Equal("小明 \"x\"", Preferences.GetText("name"));
        Preferences.Delete("gold");
        Assert.False(Preferences.Has("gold"));
    }

    [Fact]
    public void A_change_is_written_within_a_second_without_asking()
    {
        Preferences.SetInt("gold", 7);
        host.Step(60);
        Assert.True(host.RunReal(() => File.Exists(file)));
    }

    [Fact]
    public void A_kill_while_saving_loses_nothing()
    {
        Preferences.SetInt("gold", 7);
        Preferences.Save();
        // What a process leaves that dies half-way through the next save.
        File.WriteAllText(file + ".new", "{\"gold\": {\"who");

        Preferences.Reset();
        Assert.Equal(7, Preferences.GetInt("gold"));
        Preferences.SetInt("gold", 8);
        Preferences.Save();
        Preferences.Reset();
        Assert.Equal(8, Preferences.GetInt("gold"));
    }

    [Fact]
    public void A_damaged_file_is_named_and_kept()
    {
        File.WriteAllText(file, "{\"gold\": {\"whole\": 7}, \"volume\": 3}");
        Assert.Equal(7, Preferences.GetInt("gold"));
        Expect(file + " is damaged");
        Assert.True(File.Exists(file + ".damaged"));
    }

    [Fact]
    public void A_game_deletes_only_what_it_wrote()
    {
        Preferences.SetInt("host", 1);
        var game = new PlayScope("balls");
        game.Begin();
        game.Run(() => Preferences.SetInt("level", 2));
        game.Run(Preferences.DeleteAll);
        Assert.True(Preferences.Has("host"));
        Assert.False(Preferences.Has("level"));
    }
}
