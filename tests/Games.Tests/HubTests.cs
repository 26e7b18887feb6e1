/*
 * Tests the hub, the wall of tiles from which games are opened and to which they return. The tests
 * act as a player would, finding buttons by the text they show and tapping them, and reach into
 * the hub's Lua modules through scripts.Run where a state is hard to reach by hand or something
 * has to fail. They check what is shown, which wins are kept in Preferences, and that a broken
 * game, file or banner leaves the hub usable. Frames must be stepped between an action and its
 * check, as cards, pictures and games take time to come.
 */
using vusk;

namespace Games.Tests;

public class HubTests : ClientTest
{
    static bool Says(string text) => FindObjects<Label>().Any(label => label.text == text);
    /// <summary>
    /// Single throws when no label or more than one has the text, so finding something is a check
    /// in itself.
    /// </summary>
    static T Shown<T>(string text) where T : Component => FindObjects<Label>().Single(label => label.text == text).GetComponentInParent<T>();

    /// <summary>A part of the wall by its kind: a game may stand among those that were played last, too.</summary>
    static Button Part(string kind, string text) => FindObjects<Button>().Single(b => b.name.StartsWith(kind) && b.GetComponentsInChildren<Label>().Any(label => label.text == text));
    static Button Tile(string game) => Part("Tile", game);

    /// <summary>
    /// The middle of the rect and not the position, which is the pivot and may lie at an edge.
    /// </summary>
    static Vector2 Middle(Component shown) => shown.transform.TransformPoint(((Rectangle)shown.transform).rect.center);

    void Touch(Component shown) => Tap(Middle(shown), after: 2);

    void UntilPlaying() => Until("the game", () => state == GAME_STATE.PLAYING);

    [Fact]
    public void The_wall_stays_in_its_place_and_what_was_played_leads_on_from_its_top()
    {
        // The wins are there before the first tap, so the tile can tell 30 of its 48 levels as
        // solved.
        for (int level = 1; level <= 30; level++) Preferences.SetInt("won riveradazo/lasteroverload " + level, 1);
        Rectangle wall = FindObjects<ScrollView>().Single(view => view.name == "Games").content;
        // Brings the tile to half the height of the screen: if that is 1000 high and the tile
        // stands at 300, the wall moves up by 200.
        wall.position += new Vector3(0, Screen.height / 2f - Middle(Tile("Laser maze")).y);
        host.Step(10);
        // Taken after the wall has had time to settle, to be compared once the game has been left.
        Vector3 place = Tile("Laser maze").transform.position;

        Touch(Tile("Laser maze"));
        Touch(Shown<Button>("29"));
        UntilPlaying();
        host.Step(5);
        Assert.NotNull(Shown<Transform>("Level 29"));

        Leave();
        host.Step(10);
        Assert.Equal(0, (place - Tile("Laser maze").transform.position).magnitude, 0.01f);
        Assert.True(Says("30/48"));

        Touch(Part("Group", "Go on playing"));
        host.Step(60);
        Touch(Shown<Button>("Level 29"));
        UntilPlaying();
        RiveraDazo.LasterOverload.LasterOverloadEnter.Enter.Win();
        Leave();
        host.Step(5);
        Assert.NotNull(Shown<Button>("Level 30"));
    }

    [Theory]
    [InlineData("Title")]
    [InlineData("Groups")]
    public void The_wheel_moves_the_games_also_from_above_them(string part)
    {
        Rectangle games = FindObjects<ScrollView>().Single(view => view.name == "Games").content;
        float before = games.position.y;
        // The pointer has to be over the part first. The wheel event itself carries the amount of
        // the turn where others carry a place.
        hand.Move(Middle(GameObject.Find(part).transform), after: 1);
        Input.Inject(new InputEvent(InputEvent.Kind.Wheel, new Vector2(0, -1)));
        host.Step(2);
        Assert.True(games.position.y > before);
    }

    [Fact]
    public void A_loss_that_is_silent_in_the_game_is_heard()
    {
        Open("airplanewar");
        // Fails the game straight through the script, so that the sound can only come from the
        // answer to the loss.
        scripts.Run("Native.Ostrel.Script.MiniGames.Fail(require('games').current)");
        Until("the sound", () => Ostrel.Script.MusicController.uiFxAudio.isPlaying);
    }

    [Fact]
    public void A_game_gets_the_texts_of_the_players_language() =>
        Assert.Equal(["Charge every battery"], scripts.Run("for _, game in ipairs(require('games').all) do if game.fields.str2 then return game.fields.str2 end end"));

    [Fact]
    public void A_game_may_name_an_operation_that_follows_each_opening()
    {
        scripts.Run("for _, game in ipairs(require('games').all) do if game.folder:match('/echo$') then game['after opening'] = 'Mark' end end");
        // The sum tells whether both openings were followed: 1 + 2 = 3. A missed call would leave
        // it lower and a repeated one make it higher.
        scripts.Run("require('echo').Mark = function(self) self.marks = (self.marks or 0) + self.level end");
        foreach (int level in new[] { 1, 2 })
        {
            scripts.Run("require('hub').play('echo', " + level + ")");
            UntilPlaying();
            Leave();
            host.Step(5);
        }
        Assert.Equal([3.0], scripts.Run("return require('echo').marks"));
    }

    [Fact]
    public void A_group_comes_into_sight_with_its_pictures_and_chapters_share_a_tile()
    {
        // Exactly one label may have the name, while the other chapter is seen only on the card
        // that the tile opens.
        Assert.Single(FindObjects<Label>(), label => label.text == "Catch the thief");
        Assert.False(Says("Every exit"));
        Touch(Tile("Catch the thief"));
        Assert.True(Says("Every exit"));
        Touch(FindObjects<Button>().Single(button => button.name == "circle"));
        Assert.False(Says("Every exit"));

        // To its first game.
        Touch(Part("Group", "Action"));
        host.Step(60);
        // Waits for the picture before the place is checked, since it is loaded on its own and can
        // come later than the tile.
        Until("the picture", () => Tile("Ring champion").GetComponentInChildren<RawImage>().texture != null);
        Vector2 place = Middle(Tile("Ring champion"));
        Assert.True(new Rect(0, 0, Screen.width, Screen.height).Contains(place), "Ring champion stands at " + place);
    }

    [Fact]
    public void The_last_level_leads_on_to_the_next_chapter_then_to_another_game_and_always_home()
    {
        // Tells the hub of a win at level 10 without playing it, then leaves time for the card
        // with the result to come up.
        void WinLast(string game)
        {
            scripts.Run("require('hub').play('" + game + "', 10)");
            UntilPlaying();
            scripts.Run("require('hub').finished(true)");
            host.Step(150);
        }

        WinLast("duzhuta");
        Touch(Shown<Button>("Every exit"));
        UntilPlaying();
        Leave();
        host.Step(5);
        // The next chapter begins at its first level, whatever level was won in the one before.
        Assert.Equal("Level 1", Part("Recent", "Every exit").transform.Find("Level").GetComponent<Label>().text);

        WinLast("duzhutavexil");
        Button other = Shown<Button>("Police chase");
        Until("its picture", () => other.GetComponentInChildren<RawImage>().texture != null);
        Touch(other);
        UntilPlaying();
        Leave();
        host.Step(5);
        Assert.NotNull(Part("Recent", "Police chase"));
    }

    [Fact]
    public void A_next_level_whose_files_do_not_come_can_be_given_up()
    {
        scripts.Run("require('hub').play('sample', 1)");
        UntilPlaying();
        // The win is told first and loading is cut off after it, so the next level is asked for
        // but never comes.
        scripts.Run("""
            require('hub').finished(true)
            require('files').load = function() end
            """);
        host.Step(16);
        // Somebody still taps as in the game: the card does not listen yet.
        for (int i = 0; i < 5; i++)
        {
            Touch(Shown<Button>("Next"));
            host.Step(10);
        }
        host.Step(30);
        // This tap comes after the card has begun to listen. It starts the load that does not end,
        // and the way back has to appear by itself.
        Touch(Shown<Button>("Next"));
        host.Step(60);
        Touch(Shown<Button>("Back"));
        // The button answers only if nothing is left lying over the wall.
        Touch(FindObjects<Button>().Single(button => button.name == "Sounds"));
        Assert.True(Says("All sound"));
    }

    [Fact]
    public void A_game_shows_its_end_before_the_hub_tells_the_result()
    {
        scripts.Run("require('hub').play('duzhuta', 1)");
        UntilPlaying();
        scripts.Run("Native.Ostrel.Script.MiniGames.Fail(require('games').current)");
        // Two checks bound the delay: after 60 frames the result is still held back, after 120 it
        // must be there.
        host.Step(60);
        Assert.False(Says("Try again!"));
        host.Step(60);
        Assert.True(Says("Try again!"));
    }

    [Fact]
    public void Who_closes_the_window_while_a_win_is_celebrated_keeps_it()
    {
        Open("lasteroverload");
        RiveraDazo.LasterOverload.LasterOverloadEnter.Enter.Celebrate();
        // No frames are stepped between the celebration and the quitting, so the win has to be
        // stored without waiting for the celebration to end.
        Application.BeginQuit();
        Assert.Equal(1, Preferences.GetInt("won riveradazo/lasteroverload 1"));
    }

    [Fact]
    public void Who_goes_on_within_a_game_keeps_what_he_has_solved_and_not_what_he_has_opened()
    {
        Open("vuduzuzizo");
        // The game was opened at level 1 and moves on to 2 by itself, so the win must be noted for
        // 2 and not for 1.
        vuskVuduzUzizo.Scripts.Common.GameDataMgr.Instance.LevelIndex = 2;
        vuskVuduzUzizo.Scripts.Vusk.VuduzUzizoEnter.Instance.Celebrate();
        Application.BeginQuit();
        Assert.Equal((0, 1), (Preferences.GetInt("won riveradazo/vuduzuzizo 1"), Preferences.GetInt("won riveradazo/vuduzuzizo 2")));
    }

    [Fact]
    public void A_missing_file_costs_its_game_alone()
    {
        // The replaced load puts the real one back before it passes the names on, so only this one
        // opening gets the missing file. Echo, opened afterwards, loads as usual.
        scripts.Run("""
            local files = require 'files'
            local load = files.load
            function files.load(names, ...)
              names[#names + 1] = 'riveradazo/sample/missing.prefab'
              files.load = load
              load(names, ...)
            end
            require('hub').play('sample', 1)
            """);
        Until("the message", () => Says("This game cannot be opened"));
        Expect("m_AssetBundle create null:riveradazo/sample/missing.prefab");
        Expect("missing.prefab cannot be opened");
        Expect("A file is damaged or missing: riveradazo/sample/missing.prefab");
        Touch(Shown<Button>("OK"));
        Touch(Tile("Echo"));
        Touch(Shown<Button>("1"));
        UntilPlaying();
    }

    [Fact]
    public void A_game_that_fails_to_open_leaves_nothing_over_the_wall()
    {
        // Close does nothing here, so the hub cannot leave it to the game to clear up after its
        // failed start.
        scripts.Run("""
            local echo = require 'echo'
            function echo.begin() error 'broken' end
            function echo.Close() end
            require('hub').play('echo', 1)
            """);
        Until("the message", () => Says("This game cannot be opened"));
        Expect("broken");
        host.Step();
        Assert.Null(FindObject<GameLuaBehaviour_3>());
    }

    /// <summary>
    /// The cases are a Fail that throws, a Close that throws and a Close that returns without
    /// telling anything.
    /// </summary>
    [Theory]
    [InlineData("Fail", "error 'broken'")]
    [InlineData("Close", "error 'broken'")]
    [InlineData("Close", "")]
    public void A_game_that_does_not_manage_to_close_is_left_all_the_same(string operation, string does)
    {
        Open("echo");
        // The broken operation restores the working one as soon as it is called, so that the game
        // can be opened again at the end. The clock is stopped to see that leaving does not hang
        // on the game's time and that the scale is set back to 1.
        scripts.Run($$"""
            local echo, operation = require 'echo', '{{operation}}'
            local works = echo[operation]
            require('files').release = function() error 'not released' end
            echo[operation] = function() echo[operation] = works {{does}} end
            Native.Engine.Clock.timeScale = 0
            """);
        Touch(GameObject.Find("Leave").transform);
        // Who says nothing has three seconds.
        if (does == "") host.Step(200);
        else Expect("broken");
        Expect("not released");
        Assert.Equal((1f, null), (Clock.timeScale, FindObject<GameLuaBehaviour_3>()));
        // Opening the game once more shows that the hub has truly let go of the first round.
        Open("echo");
    }

    [Fact]
    public void Where_a_result_cannot_be_shown_the_way_out_stays()
    {
        Open("echo");
        // Two things fail at once: the listener that is told the result, and the card, which gets
        // a star sign that it cannot show.
        scripts.Run("""
            local games, echo = require 'games', require 'echo'
            games.told = function() error 'not heard' end
            echo.allStars, echo.starSign = 3, 'nothing'
            Native.Ostrel.Script.MiniGames.Fail(games.current)
            """);
        Expect("not heard");
        Expect("card:");
        host.Step();
        Touch(GameObject.Find("Leave").transform);
        Assert.Equal(GAME_STATE.NONE, state);
    }

    [Fact]
    public void A_banner_that_fails_keeps_no_games_away()
    {
        scripts.Run("require('hub').banner(200, function() error 'broken' end)");
        Expect("broken");
        host.Step(2);
        // Tile throws if Echo is not on the wall, so the lookup is the real check.
        Assert.NotNull(Tile("Echo"));
    }

    [Theory]
    [InlineData("airplanewar", "data/levelconfig.json")]
    [InlineData("zededevoruzid", "prefab/config/json/ui_packagedata.json")]
    [InlineData("zededevoruzid", "prefab/config/battle/ai/stand.json")]
    [InlineData("islandwar", "data/static/soldires.csv")]
    public void A_damaged_table_is_told_by_its_name(string game, string file)
    {
        // Neither JSON nor a number.
        Replace(System.IO.Path.GetFileName(file), "#,#,id\n#\n#\n#\n,,x");
        scripts.Run("require('hub').play('" + game + "', 1)");
        Until("the message", () => Says("This game cannot be opened"));
        // The message must give the path within the game's folder, though the replacement was made
        // by the bare file name.
        Expect("riveradazo/" + game + "/" + file + ": ");
    }
}
