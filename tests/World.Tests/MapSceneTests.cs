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
        LuaManager.Instance.luaEnv.Run("local map = require 'map_screen' map.close() map.open() map.close()");
        host.Step(200);
        Assert.Equal((null, 0.0), (World.Instance, Shown()));
        Assert.False((bool)LuaManager.Instance.luaEnv.Run("return require('hub').back()")[0]); // The wall is back.
    }

    [Fact]
    public void Who_comes_back_finds_the_war_as_it_was()
    {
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
        for (int i = 0; i < 3000 && !(bool)lua.Run("return leader.foe ~= nil")[0]; i++) host.Step(1);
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
        lua.Run("""
            view = require 'map_view'
            view.distance, view.wanted, view.hasMoved, view.goal = 100, 100, true, nil
            view.look(500, 300)
            """);
        host.Step(2);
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

    /// <summary>Such as one from a land with a town fewer, or with a damaged letter.</summary>
    [Theory]
    [InlineData("^%S+ ")]
    [InlineData("%S+ %S+$")]
    public void A_war_that_lacks_a_number_gives_way_to_a_new_one(string missing)
    {
        LuaManager.Instance.luaEnv.Run($"""
            local map, preferences = require 'map_screen', Native.Engine.Preferences
            map.close()
            preferences.SetText('map war', (preferences.GetText('map war', ''):gsub('{missing}', '')))
            map.open()
            """);
        Until(() => World.Instance != null && Shown() > 20);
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
