/*
 * Opens the whole client on its map scene and checks how the map is left, fails, is opened again
 * and answers touches. The constructor waits until a World exists and more than 20 objects are
 * shown, then starts the jobs, so that each test begins in the middle of a frame. The tests reach
 * the scripts through the client's own Lua environment, where require gives the modules that the
 * map itself uses and globals last from one Run to the next. After map_screen's open a test has to
 * step the host or wait with Until, because the opening goes on over several frames.
 */
using System.Diagnostics;
using System.Threading;
using Engine.Testing;
using Ostrel.Base;
using Ostrel.Script;

namespace Map.Tests;

/// <summary>The whole client with its map open.</summary>
public class MapSceneTests : EngineTest
{
    public MapSceneTests() : base(new HostOptions { installFolder = Packer.ProjectContent.InstallFolder })
    {
        AssetBundleManager.s_IsLocalReviewing = true;
        AssetBundleManager.serverUpdateJson = "{}";
        Scenes.Load("map");
        Until(() => World.Instance != null && Shown() > 20);
        host.Step(30);
        // Its jobs are at work now.
        World.Instance.LateUpdate();
    }

    /// <summary>
    /// Counts with pairs, which also works on a table with gaps, where the length operator could
    /// not be relied on. If there is no objects table, the empty one in its place gives 0. The
    /// count comes back as a boxed double, hence the cast.
    /// </summary>
    static double Shown() => (double)LuaManager.Instance.luaEnv.Run("local n = 0 for _ in pairs(require('map_demo').objects or {}) do n = n + 1 end return n")[0];

    [Fact]
    public void Another_scene_ends_the_map_and_its_scripts_go_on()
    {
        Scenes.Load("sample");
        Until(() => World.Instance == null);
        host.Step(5);
        Assert.Equal(0, Shown());
    }

    [Fact]
    public void Who_leaves_while_the_map_opens_has_left()
    {
        // All three calls run in one script with no frame between them, so the last close meets an
        // opening that has only just begun. The 200 frames give that opening time to turn up late,
        // and even then there must be neither a World nor any objects.
        LuaManager.Instance.luaEnv.Run("local map = require 'map_screen' map.close() map.open() map.close()");
        host.Step(200);
        Assert.Equal((null, 0.0), (World.Instance, Shown()));
        Assert.False((bool)LuaManager.Instance.luaEnv.Run("return require('hub').back()")[0]); // The wall is back.
    }

    [Fact]
    public void A_map_that_fails_keeps_nobody_there()
    {
        var lua = LuaManager.Instance.luaEnv;
        // armies.keep fails at once, while demo.close does its real work and fails afterwards.
        // Both messages are expected below and the World must be gone, so map.close has to carry
        // on after each error. The working functions are put back at the end, before the map is
        // opened again.
        lua.Run("""
            map, armies, land, screen, demo = require 'map_screen', require 'map_armies', require 'map_land', require 'screen', require 'map_demo'
            keep, close = armies.keep, demo.close
            function armies.keep() error('no words for it') end
            function demo.close() close() error('no end') end
            map.close()
            armies.keep, demo.close = keep, close
            """);
        Expect("no words for it");
        Expect("no end");
        Assert.Null(World.Instance);
        // Read while the map is closed, so this is the distance that a failed opening has to leave
        // behind.
        float shadows = Quality.shadowDistance;
        // Each of the two functions fails in turn during an opening. One frame after the error the
        // World must be gone, the shadows as before and hub.back() false. Then the working
        // function is put back, or it would spoil the next opening too.
        foreach (string part in new[] { "towns", "muster" })
        {
            lua.Run($"works = armies.{part}  function armies.{part}() error('no {part}') end  map.open()");
            Until(() => errors.Count > 0);
            Expect("no " + part);
            host.Step();
            Assert.Equal((null, shadows, false), (World.Instance, Quality.shadowDistance, (bool)lua.Run("return require('hub').back()")[0]));
            lua.Run($"armies.{part} = works");
        }

        // After two failed openings the same map_screen must still be able to open the map
        // properly.
        lua.Run("map.open()");
        Until(() => World.Instance != null && Shown() > 20);
        // The last card is tried once.
        lua.Run("""
            function screen.button() error('no button') end
            for _, town in ipairs(land.towns) do town.side = 1 end
            armies.news(armies.all[1], land.towns[1])
            """);
        host.Step(300);
        Expect("no button");
    }

    [Fact]
    public void Who_comes_back_finds_the_war_as_it_was()
    {
        // In the script below, 3 minus the side swaps 1 and 2, so the first town goes to the other
        // side. The leader is the last army of side 1 with at least 1800 men, and it is sent along
        // a road from land.first to a neighbour on side 2.
        var lua = LuaManager.Instance.luaEnv;
        // A town has changed hands, one army fights for another one, and all others are somewhere on their ways.
        lua.Run("""
            armies, land, demo = require 'map_armies', require 'map_land', require 'map_demo'
            land.towns[1].side = 3 - land.towns[1].side
            for _, army in ipairs(armies.all) do if army.side == 1 and army.men >= 1800 then leader = army end end
            for _, road in ipairs(land.first.roads) do
              local town = road.from == land.first and road.to or road.from
              if town.side == 2 then armies.send(leader, town, Native.Engine.Clock.time) end
            end
            """);
        // Steps until the leader has a foe, at most 3000 frames, so that a fight is going on when
        // the map is closed.
        for (int i = 0; i < 3000 && !(bool)lua.Run("return leader.foe ~= nil")[0]; i++) host.Step(1);
        // positions is a flat table with three values for each row, counted from 1: row 2 has its
        // x at 3 * 2 - 2 = 4 and its z at 6. Foes are told by number, and the leader's number is
        // kept as well, because a number can still be compared or looked up in armies.all after
        // the map has been opened again.
        lua.Run("""
            function tell()
              local told = {}
              for _, town in ipairs(land.towns) do told[#told + 1] = { town.side, town.men } end
              for _, army in ipairs(armies.all) do
                local x, z = demo.tables.positions[3 * army.row - 2], demo.tables.positions[3 * army.row]
                told[#told + 1] = { army.side, army.men, army.foe and army.foe.number or 0, x, z }
              end
              return told
            end
            before, number = tell(), leader.number
            require('map_screen').close()
            land.again()
            require('map_screen').open()
            """);
        Until(() => World.Instance != null && Shown() > 20);
        // The side and the foe's number, values 1 and 3, have to be equal. Men, x and z, which are
        // values 2, 4 and 5, may differ by up to 120, since fights and marches go on. A town has
        // only the first two values.
        lua.Run("""
            assert(armies.all[number].foe, 'the fight is over')
            for i, one in ipairs(tell()) do
              for j, value in ipairs(one) do
                -- Some seconds may have passed.
                local most = (j == 2 or j > 3) and 120 or 0
                assert(math.abs(value - before[i][j]) <= most, ('%d, %d: %s, not %s'):format(i, j, value, before[i][j]))
              end
            end
            """);
    }

    [Fact]
    public void Who_comes_back_sees_the_place_that_he_left()
    {
        var lua = LuaManager.Instance.luaEnv;
        // distance and wanted are set to the same value and goal is cleared, so that neither a
        // zoom nor a goal still under way moves the view after look.
        lua.Run("""
            view = require 'map_view'
            view.distance, view.wanted, view.hasMoved, view.goal = 100, 100, true, nil
            view.look(500, 300)
            """);
        host.Step(2);
        // The place is read back from focus instead of being taken as 500, 300, so only the
        // difference between leaving and coming back counts. Both deviations together must stay
        // below 1.
        lua.Run("""
            x, z = view.focus()
            require('map_screen').close()
            require('map_screen').open()
            """);
        Until(() => World.Instance != null && Shown() > 20);
        host.Step(30);
        lua.Run("""
            local u, v = view.focus()
            assert(math.abs(u - x) + math.abs(v - z) < 1, ('%d, %d, not %d, %d'):format(u, v, x, z))
            """);
    }

    [Fact]
    public void Armies_that_wait_in_one_town_share_a_number_and_each_can_be_sent_off()
    {
        var lua = LuaManager.Instance.luaEnv;
        // number is false while a sign is hidden. first adds up the men whose sign does not show
        // their own number: if 1000 and 800 wait together, one sign reads 1800 and the other is
        // hidden, so the sum is 1800 and the army with the sign is found. An army that shows its
        // own men is left out of the sum. at turns widths for a screen 720 wide into pixels: a
        // width of 100 with a share of 0.47 on 1440 pixels is 94 to the side.
        lua.Run("""
            armies, land, demo, view = require 'map_armies', require 'map_land', require 'map_demo', require 'map_view'
            town, here = land.first, {}
            for _, road in ipairs(town.roads) do
              local other = road.from == town and road.to or road.from
              if other.side == 1 then friend = other else enemy = other end
            end
            for _, army in ipairs(armies.all) do if army.home == town then here[#here + 1] = army elseif army.home == friend then guest = army end end
            armies.send(guest, town, Native.Engine.Clock.time)
            view.wanted, view.goal, view.hasMoved = 500, town, true
            function sign(army) return demo.objects[army.label].transform:GetChild(0) end
            function number(army) return sign(army).gameObject.activeSelf and tonumber(sign(army):GetComponentInChildren(Native.Engine.Label).text) end
            -- The one whose sign tells the number of all who wait, which no other sign there tells.
            function first()
              local men, found, shown = 0, nil, 0
              for _, army in ipairs(here) do
                if number(army) ~= math.floor(army.men) then men = men + army.men end
                if number(army) and number(army) ~= math.floor(army.men) then found = army end
                if number(army) then shown = shown + 1 end
              end
              assert(found and number(found) == math.floor(men), 'nobody tells the number of all')
              return found, shown
            end
            function at(thing, share)
              local seen = view.camera:WorldToScreenPoint(thing.position)
              return seen.x + thing.sizeDelta.x * Native.Engine.Screen.width / 720 * share, seen.y
            end
            """);
        // The script is asked for the place once, and press and release both happen there, so the
        // finger does not move between them. The frames after each event let the scripts answer. A
        // boxed double has to be unboxed as double before it can become a float.
        void Touch(string thing)
        {
            object[] at = lua.Run("return at(" + thing + ")");
            var place = new Vector2((float)(double)at[0], (float)(double)at[1]);
            Input.Inject(new(InputEvent.Kind.Press, place));
            host.Step(2);
            Input.Inject(new(InputEvent.Kind.Release, place));
            host.Step(30);
        }

        host.Step(90);
        // The guest is still on the road here, so two armies wait in the town and one sign stands
        // for both.
        lua.Run("""
            assert(#here == 2 and select(2, first()) == 1)
            for _, army in ipairs(armies.all) do
              local isAlone = army == guest or army.side == 2 and demo.objects[army.label]
              assert(not isAlone or number(army) == math.floor(army.men), 'who is on the march has a number of his own')
              -- No fight comes between.
              army.isGone = army.side == 2
            end
            """);
        // Gives the guest at most 600 frames of 1/15 second, 40 seconds, to arrive. Then it joins
        // the list as the third, and still only one sign may be shown.
        for (int i = 0; i < 600 && !(bool)lua.Run("return guest.isWaiting == true")[0]; i++) host.Step(1, 1 / 15f);
        host.Step(30);
        lua.Run("here[3] = guest assert(select(2, first()) == 1)");
        // One after the other is chosen, and the last one sent.
        lua.Run("chosen = {}");
        // Each turn touches the army whose sign tells the sum, and that army must then show its
        // own men. The check after the loop wants all three in chosen, so each turn has to find a
        // different one: whoever was chosen before must have gone back into the sum.
        for (int i = 0; i < 3; i++)
        {
            lua.Run("last = first() chosen[last] = true");
            Touch("sign(last), 0");
            lua.Run("assert(number(last) == math.floor(last.men), 'the touch chose another one')");
        }
        // Touching the enemy town's sign may send only the army chosen last; the other two must
        // still have the town they wait in as their goal.
        Touch("demo.objects[enemy.label].transform:GetChild(0), 0");
        lua.Run("""
            for _, army in ipairs(here) do assert(chosen[army] and army.to == (army == last and enemy or town)) end
            """);
        // The whole name means the town, though others wait below it.
        Touch("demo.objects[town.label].transform:GetChild(0), 0.47");
        lua.Run("assert(last.to == town, 'it was not called back')");
    }

    /// <summary>Such as one from a land with a town fewer, or with a damaged letter.</summary>
    [Theory]
    [InlineData("^%S+ ")]
    [InlineData("%S+ %S+$")]
    public void A_war_that_lacks_a_number_gives_way_to_a_new_one(string missing)
    {
        // The first pattern drops the first word of the saved text, the second one its last two.
        // gsub also returns a count, and the outer parentheses keep it from reaching SetText as a
        // further argument. The change falls between closing and opening, so that the opening
        // reads the shortened text.
        LuaManager.Instance.luaEnv.Run($"""
            local map, preferences = require 'map_screen', Native.Engine.Preferences
            map.close()
            preferences.SetText('map war', (preferences.GetText('map war', ''):gsub('{missing}', '')))
            map.open()
            """);
        Until(() => World.Instance != null && Shown() > 20);
        // A broken text must not keep the map shut: it opens with a warning, and side 1 has nine
        // towns.
        Assert.Contains(warnings, text => text.StartsWith("A new war begins", StringComparison.Ordinal));
        Assert.Equal(9.0, LuaManager.Instance.luaEnv.Run("return require('map_armies').towns(1)")[0]);
    }

    [Fact]
    public void The_client_may_end_in_the_middle_of_a_frame()
    {
        host.Dispose();
        Assert.Equal((null, null), (World.Instance, LuaBarrierSystem.Instance));
    }
}
