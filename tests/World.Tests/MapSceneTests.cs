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
    public void Who_comes_back_finds_the_towns_that_were_taken()
    {
        // Counted anew from the land itself.
        double Blue() => (double)LuaManager.Instance.luaEnv.Run("return require('map_armies').towns(1)")[0];
        LuaManager.Instance.luaEnv.Run("""
            local map, armies, land = require 'map_screen', require 'map_armies', require 'map_land'
            for _, town in ipairs(land.towns) do
              if town.side == 2 then town.side = 1 armies.news(armies.all[1], town) break end
            end
            map.close()
            land.again()
            map.open()
            """);
        Until(() => World.Instance != null && Shown() > 20);
        Assert.Equal(10, Blue());
    }

    [Fact]
    public void The_client_may_end_in_the_middle_of_a_frame()
    {
        host.Dispose();
        Assert.Equal((null, null), (World.Instance, LuaBarrierSystem.Instance));
    }
}
