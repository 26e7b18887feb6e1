/*
 * Starts the client from its main scene and gives battle tests a player, a log and the steps they
 * share. A derived constructor must set player and then call Listen; a test then has a script or
 * direct calls fill the player, calls Load, and starts the battle, for instance through Played.
 */
using System.Diagnostics;
using System.Threading;
using Engine;
using Engine.Testing;
using Ostrel.Base;
using Ostrel.Battle;
using Ostrel.Script;
using Packer;

namespace Battle.Tests.Core;

/// <summary>Battles told by scripts, and a log of what happened in them.</summary>
public abstract class ToldBattle : EngineTest
{
    protected BattlePlayer player;
    protected readonly List<string> log = new();

    protected ToldBattle() : base(new HostOptions { installFolder = ProjectContent.InstallFolder })
    {
        AssetBundleManager.s_IsLocalReviewing = true;
        AssetBundleManager.serverUpdateJson = "{}";
        Scenes.Load("main");
        // Scripts can be run only once the Lua manager exists and has its update function, so
        // derived constructors may rely on both.
        Until(() => LuaManager.Instance != null && LuaManager.Instance.UpdateFunc is not null);
    }

    protected void Listen()
    {
        BattleEvent.OnBattleEvent += log.Add;
        // Adds to the handlers already under the key instead of replacing them, so the battle
        // still does its own work on a hit or a death.
        player.internalHandlers["OnHit"] += (param, ep, _) => log.Add(((EpisodeAction)ep).caster + " hits " + param);
        player.internalHandlers["OnDie"] += (_, ep, _) => log.Add(((EpisodeAction)ep).caster + " falls");
    }

    /// <summary>Battles tell much at the level of errors that is none.</summary>
    public override void Dispose()
    {
        string[] notes = ["--------->", "AnimationTriggerBehaviour:", "找不到对象", "播放一个战斗中过场动画"];
        // Only entries that begin with one of these notes go; any other error stays in the list
        // for the base class, which is why this comes first.
        errors.RemoveAll(e => Array.Exists(notes, note => e.StartsWith(note, StringComparison.Ordinal)));
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>
    /// Runs a fixed 7200 frames and does not stop at the end of the battle, so BattleEnd must come
    /// within them and nothing may be logged after it.
    /// </summary>
    protected string Played()
    {
        log.Clear();
        player.Play();
        host.Step(60 * 120);
        Assert.Equal("BattleEnd", log[^1]);
        return string.Join("\n", log);
    }

    protected void Load()
    {
        bool loaded = false;
        BattleEvent.LoadingEventHandler tell = () => loaded = true;
        // Registered before Load, so that a completion during the call is not missed, and taken
        // off again afterwards, so that handlers do not pile up over several loads.
        player.RegisterLoadingCompleteHandler(tell);
        player.Load();
        Until(() => loaded);
        player.UnRegisterLoadingCompleteHandler(tell);
    }
}
