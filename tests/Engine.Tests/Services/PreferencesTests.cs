/*
 * Checks that preferences survive a restart, an interrupted save, a damaged file and a second
 * writer. A test sets values, calls Save, then Reset, which makes the next read come from the file
 * and so plays the part of a restart. Some tests write the file directly in between to imitate a
 * crash or another client.
 */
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
        // A value of another kind counts as missing: "name" holds text, so the default 3 is
        // returned.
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
        // The steps pass the time in frames; the file may still appear later, so the test waits
        // for it in real time.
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
        // The leftover .new file must not block the next save either.
        Preferences.SetInt("gold", 8);
        Preferences.Save();
        Preferences.Reset();
        Assert.Equal(8, Preferences.GetInt("gold"));
    }

    /// <summary>
    /// The cases range from a wrong kind of value to text that breaks the structure: the sixth
    /// closes the value early and adds an entry with a damaged name, the last lacks its closing
    /// brace.
    /// </summary>
    [Theory]
    [InlineData("3")]
    [InlineData("{}")]
    [InlineData("{\"whole\": \"many\"}")]
    [InlineData("{\"real\": \"loud\"}")]
    [InlineData("{\"real\": null}")]
    [InlineData("{}, \"\\ud800\": {\"whole\": 3}")]
    [InlineData("{\"wh\u0000le\": 3")]
    public void A_damaged_value_costs_no_other_and_is_kept_aside(string damage)
    {
        Preferences.SetInt("gold", 7);
        Preferences.SetText("volume", "DAMAGED");
        Preferences.SetText("name", "Ann");
        Preferences.Save();
        Preferences.Reset();
        // Relies on the file being written without spaces; otherwise nothing would be replaced and
        // the test would damage nothing.
        string damaged = File.ReadAllText(file).Replace("{\"text\":\"DAMAGED\"}", damage);
        File.WriteAllText(file, damaged);
        // The damaged entry falls back to its default while its neighbours on both sides are still
        // read.
        Assert.Equal((7, "none", "Ann"), (Preferences.GetInt("gold"), Preferences.GetText("volume", "none"), Preferences.GetText("name")));
        Preferences.SetInt("gold", 8);
        Preferences.Save();
        Preferences.Reset();
        Assert.Equal((8, "Ann"), (Preferences.GetInt("gold"), Preferences.GetText("name")));
        Expect(file + " is damaged");
        // The copy must equal the text as it was before the later save rewrote the file.
        Assert.Equal(damaged, File.ReadAllText(file + ".damaged"));
    }

    [Fact]
    public void Two_clients_at_once_keep_what_each_has_won()
    {
        Preferences.SetInt("gold", 7);
        Preferences.SetInt("lives", 3);
        Preferences.Save();
        // What the other client writes meanwhile.
        File.WriteAllText(file, """{"gold": {"whole": 9}, "lives": {"whole": 3}, "stars": {"whole": 1}}""");
        Preferences.Delete("lives");
        Preferences.SetInt("level", 2);
        Preferences.Save();
        Preferences.Reset();
        // Saving merges this client's own changes into the file. Gold was not touched since the
        // last save, so the other's 9 stands; stars is taken over, level is added, and lives stays
        // deleted although the file still had it.
        Assert.Equal((9, 1, 2, false), (Preferences.GetInt("gold"), Preferences.GetInt("stars"), Preferences.GetInt("level"), Preferences.Has("lives")));
    }

    [Fact]
    public void Half_a_character_keeps_nothing_from_being_saved()
    {
        // A lone high surrogate has no valid UTF-8 form; it must not make the whole save fail.
        Preferences.SetText("typed", "\ud83d");
        Preferences.SetInt("gold", 7);
        Preferences.Save();
        Preferences.Reset();
        Assert.Equal(7, Preferences.GetInt("gold"));
    }

    [Fact]
    public void A_game_deletes_only_what_it_wrote()
    {
        Preferences.SetInt("host", 1);
        var game = new PlayScope("balls");
        game.Begin();
        game.Run(() => Preferences.SetInt("level", 2));
        // Inside the scope of a game, DeleteAll reaches level, which the game set, but not host,
        // which was set outside it.
        game.Run(Preferences.DeleteAll);
        Assert.True(Preferences.Has("host"));
        Assert.False(Preferences.Has("level"));
    }
}
