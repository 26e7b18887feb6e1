/*
 * Runs the map's Lua scripts against a bare World and checks what comes of them: equal tables for
 * different numbers of workers, and battles, turns and whole wars that end as expected. Open loads
 * the scripts and hands them the world. Tests that play on then drive each frame by hand:
 * host.Step, the barrier's sync point, and last the script's demo.update. That order matters,
 * because the scripts may touch the shared tables only once the jobs are done with them. Much of a
 * test's state lives in Lua globals such as armies, target and began, which later Run calls read
 * back.
 */
using System.IO;

namespace Map.Tests;

/// <summary>The map's own scripts over the systems, without a picture.</summary>
public class MapDemoTests : MapTest
{
    const int Rows = 3000;

    static string Scripts()
    {
        // Climbs from the folder of the test binaries until a folder holds content/scripts. Above
        // the root GetDirectoryName gives null and Path.Combine throws, so a missing folder ends
        // in an exception and not in an endless loop.
        string folder = AppContext.BaseDirectory;
        while (!Directory.Exists(Path.Combine(folder, "content", "scripts"))) folder = Path.GetDirectoryName(folder);
        return Path.Combine(folder, "content", "scripts");
    }

    void Open()
    {
        // The name is searched in all subfolders, and the list pattern accepts it only if exactly
        // one file matches. With no file, or with two of the same name, the loader returns null.
        scripts.AddLoader(static name => Directory.GetFiles(Scripts(), name + ".lua", SearchOption.AllDirectories) is [var file] ? File.ReadAllBytes(file) : null);
        scripts.globals.Set("world", world);
        // The globals made and dropped count what the map asks for through its two hooks, and Play
        // later demands more than 500 of each. The string starts with two dollar signs, so Lua's
        // single braces stay as they are and only the doubled ones are filled in.
        scripts.Run($$"""
            demo = require 'map_demo'
            made, dropped = 0, 0
            local Objects = Native.Engine.GameObject
            demo.open(world, { make = function(kind) made = made + 1 return Objects(kind) end,
              drop = function(_, object) dropped = dropped + 1 Native.Engine.Objects.Destroy(object) end }, {{Rows}})
            """);
        camera.transform.SetPose(new Vector3(320, 100, 300), Rotation.Euler(new Vector3(70, 0, 0)));
    }

    /// <summary>Twelve seconds, in which the view moves over the land, in and out again.</summary>
    string Play(int workers)
    {
        Jobs.workers = workers;
        Open();
        var update = scripts.Global<Action<float, float, int, float, float>>("demo.update");
        for (int frame = 0; frame < 360; frame++)
        {
            // The integer division comes first: frames 0 to 59 give level 3, 60 to 119 give 2, 120
            // to 179 give 1, then it is 3 again from 180 and 2 from 240. From frame 270 on the
            // level is 5.
            int level = frame < 270 ? 3 - frame / 60 % 3 : 5;
            camera.transform.position = new Vector3(200 + frame, 100, 250 + frame);
            host.Step(1, 1 / 30f);
            // Outside a frame the tables belong to the jobs until these are done.
            LuaBarrierSystem.Instance.SyncPointCall();
            update(1 / 30f, Clock.time, level, camera.transform.position.x, camera.transform.position.z);
        }
        // Each table becomes one number that also depends on the order of its values, since the
        // sum is multiplied by 31 at each step; the remainder by 1e12 keeps it from outgrowing a
        // double's digits. The names are sorted because pairs has no fixed order and the text must
        // be the same in both cases.
        return (string)scripts.Run("""
            Native.LuaBarrierSystem.Instance:SyncPointCall()
            local names, sums = {}, {}
            -- How many points are told at once depends on the batches, and so on the workers; in the end the same ones are there.
            for name in pairs(demo.tables) do if not name:find('loadPoints') then names[#names + 1] = name end end
            table.sort(names)
            for i, name in ipairs(names) do
              local sum = 0
              for j, value in ipairs(demo.tables[name]) do sum = (sum * 31 + value * 1000 + j) % 1e12 end
              sums[i] = name .. ' ' .. string.format('%.6f', sum)
            end
            assert(made > 500 and dropped > 500)
            -- Who has nowhere to go looks around in its town, three steps long.
            for _, army in ipairs(demo.armies) do assert(army.from ~= army.to or #army.way == 3, 'an army marches to where it is') end
            return table.concat(sums, '\n')
            """)[0];
    }

    /// <summary>
    /// Static, because the test class is built anew for each case. The first case to run stores its
    /// text here and the other one is compared with it; a case run alone is compared with itself.
    /// </summary>
    static string all;

    [Theory]
    [InlineData(0)]
    [InlineData(8)]
    public void The_tables_are_the_same_however_many_work_on_them(int workers)
    {
        string told = Play(workers);
        Assert.Equal(all ??= told, told);
    }

    /// <summary>Fights decide something: the beaten are gone, towns change hands, and whoever is sent arrives.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("""
        local function bad(name, run) return function(...) run(...) error('bad ' .. name) end end
        armies.alarm, armies.news = bad('alarm', armies.alarm), bad('news', armies.news)
        local make = demo.stage.make
        function demo.stage.make(kind) return kind == 'oak' and error('bad oak') or make(kind) end
        function demo.stage.drop() error('bad hand') end
        for _, army in ipairs(armies.all) do if army.side == 2 then army.way = nil break end end
        """, "bad alarm", "bad news", "bad oak", "bad hand", "'way'")]
    public void An_army_that_is_sent_to_an_enemy_town_takes_it_or_falls(string failing, params string[] told)
    {
        Open();
        // The news hook is replaced before the failing text is appended, so that bad('news') wraps
        // this one: it still notes the outcome and throws afterwards. The outcome is target.side
        // at the moment of the news, so a 1 shows that the town had changed sides before the news
        // went out.
        scripts.Run("""
            armies = require 'map_armies'
            target = require('map_land').towns[1]
            for _, town in ipairs(require('map_land').towns) do if town.side == 2 then target = town break end end
            sent, outcome = {}, nil
            armies.news = function(winner, loser) if loser == target or winner == target then outcome = target.side end end
            for _, army in ipairs(armies.all) do if army.side == 1 and armies.send(army, target, 0) then sent[#sent + 1] = army assert(army.to == target) end end
            assert(#sent > 10)
            """ + "\n" + failing);
        var update = scripts.Global<Action<float, float, int, float, float>>("demo.update");
        // Ends once the town belongs to side 1, or after 6000 frames of 1/15 second, which are 400
        // seconds. Lua numbers arrive as boxed doubles, so the pattern has to be 1.0; an integer 1
        // would never match.
        for (int frame = 0; frame < 6000 && scripts.Run("return target.side")[0] is not 1.0; frame++)
        {
            host.Step(1, 1 / 15f);
            LuaBarrierSystem.Instance.SyncPointCall();
            update(1 / 15f, Clock.time, frame < 30 ? 2 : 5, 320, 300);
        }
        foreach (string part in told) Expect(part);
        // Broken hooks can fail many times over, so once the named errors are found the list is
        // emptied. Without a failing text nothing is cleared.
        if (told.Length > 0) errors.Clear();
        // isGone may be nil, and nil == false is false in Lua, so the second half lets a living
        // army pass whose isGone was never set. An army that is gone must have exactly 0 men, and
        // one that is not must have more.
        scripts.Run("""
            assert(target.side == 1 and outcome == 1, 'nobody took the town')
            for _, army in ipairs(armies.all) do assert(army.isGone == (army.men == 0) or not army.isGone and army.men > 0) end
            """);
    }

    [Fact]
    public void An_army_turns_round_on_the_road_as_often_as_it_is_told()
    {
        Open();
        scripts.Run("""
            armies = require 'map_armies'
            for _, one in ipairs(armies.all) do if one.side == 1 then army = one break end end
            home = army.home
            local road = home.roads[1]
            goal = road.from == home and road.to or road.from
            armies.send(army, goal, 0)
            """);
        var update = scripts.Global<Action<float, float, int, float, float>>("demo.update");
        // Each turn first lets the army march and then gives the order named by target. Before
        // "home" it has 75 frames, 5 seconds, on the way out; before "goal" it has 30 frames, 2
        // seconds, on the way back. So it is still on the road when it has to turn again.
        foreach (string target in new[] { "home", "goal", "home", "goal" })
        {
            // Farther out than back, so that it never is at home.
            for (int frame = 0; frame < (target == "home" ? 75 : 30); frame++)
            {
                host.Step(1, 1 / 15f);
                LuaBarrierSystem.Instance.SyncPointCall();
                update(1 / 15f, Clock.time, 5, 320, 300);
            }
            scripts.Run($"armies.send(army, {target}, Native.Engine.Clock.time)");
            // Looks at the first point of the new way that belongs to a town and then stops. That
            // has to be the town just ordered, for otherwise the army would pass through the other
            // one first.
            scripts.Run($"for _, point in ipairs(army.way) do if point.town then assert(point.town == {target}, 'it comes through the other town') break end end");
        }
    }

    [Theory]
    [InlineData(10, 1500, false)]
    [InlineData(600, 1400, true)]
    public void The_guard_and_an_army_before_it_soon_fall_to_more_men_and_only_to_those(int army, int attackers, bool holds)
    {
        Open();
        // All armies but one of each side are taken out, so that nobody else decides the fight.
        // The strengths are set only when the alarm sounds, whatever the march did to them: 10 +
        // 900 = 910 men against 1500 lose the town, while 600 + 900 = 1500 against 1400 hold it.
        scripts.Run($$"""
            armies = require 'map_armies'
            for _, army in ipairs(armies.all) do
              if army.side == 1 and not mine then mine = army elseif army.side == 2 and not theirs then theirs = army else army.isGone = true end
            end
            armies.alarm = function(town) mine.men, town.men, theirs.men, began = {{army}}, 900, {{attackers}}, Native.Engine.Clock.time end
            armies.send(theirs, mine.home, 0)
            """);
        var update = scripts.Global<Action<float, float, int, float, float>>("demo.update");
        // began is nil until the alarm, so it is tested first; adding 6 to nil would be a Lua
        // error. The fight has to be decided within six seconds of the alarm, and the 6000 frames
        // are only an upper bound.
        for (int frame = 0; frame < 6000 && !(bool)scripts.Run("return began ~= nil and Native.Engine.Clock.time > began + 6")[0]; frame++)
        {
            host.Step(1, 1 / 15f);
            LuaBarrierSystem.Instance.SyncPointCall();
            update(1 / 15f, Clock.time, 5, 320, 300);
        }
        // One flag serves both checks. If the town holds, it is still on side 1 and the attackers
        // are gone; if it falls, both are false, so the attackers must also have survived.
        Assert.Equal((holds, holds), ((bool)scripts.Run("return mine.home.side == 1")[0], (bool)scripts.Run("return theirs.isGone == true")[0]));
    }

    /// <summary>Red attacks by itself, so whoever waits loses all, and soon enough; one good order every few seconds takes the whole land.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_land_is_won_by_whoever_leads_alone(bool isLed)
    {
        Open();
        // The small table in the inner loop shows each road from both ends, so a blue town is
        // found whichever end it stands at. A call gives at most one order, and none if canTake
        // refuses.
        scripts.Run("""
            armies, land, attacks = require 'map_armies', require 'map_land', 0
            armies.alarm = function(town) if town.side == armies.Player then attacks = attacks + 1 end end
            -- The strongest free army, to the weakest red town beside a blue one.
            function lead(now)
              local best, target
              for _, army in ipairs(armies.all) do
                if army.side == armies.Player and not army.isGone and not army.foe and not army.isLed and (not best or army.men > best.men) then best = army end
              end
              for _, road in ipairs(land.roads) do
                for from, to in pairs({ [road.from] = road.to, [road.to] = road.from }) do
                  if from.side == 1 and to.side == 2 and (not target or to.men < target.men) then target = to end
                end
              end
              if best and target and armies.canTake(best, target) then armies.send(best, target, now) end
            end
            """);
        var update = scripts.Global<Action<float, float, int, float, float>>("demo.update");
        var lead = scripts.Global<Action<float>>("lead");
        // The 9 only lets the loop begin; after each frame the scripts' own count replaces it, and
        // 0 or 18 ends the war. The bound of 15 * 1500 frames is 1500 seconds, and an order every
        // 45 frames is one every 3 seconds.
        double towns = 9;
        for (int frame = 0; frame < 15 * 1500 && towns is > 0 and < 18; frame++)
        {
            host.Step(1, 1 / 15f);
            LuaBarrierSystem.Instance.SyncPointCall();
            update(1 / 15f, Clock.time, 5, 320, 300);
            if (isLed && frame % 45 == 0) lead(Clock.time);
            towns = (double)scripts.Run("return armies.towns(1)")[0];
        }
        Assert.Equal(isLed ? 18 : 0, towns);
        Assert.True((double)scripts.Run("return attacks")[0] > 3);
    }

    [Fact]
    public void The_map_may_end_in_the_middle_of_a_frame()
    {
        Jobs.workers = 8;
        Open();
        host.Step(3);
        // Its jobs are at work now.
        world.LateUpdate();
        // The world goes before demo.close, so the scripts have to close with no systems left. The
        // garbage collection then frees what Lua no longer holds, and the further frames would
        // show work that still needs it.
        DestroyNow(world.gameObject);
        Assert.Equal((null, null), (World.Instance, LuaBarrierSystem.Instance));
        scripts.Run("demo.close() collectgarbage()");
        host.Step(3);
    }
}
