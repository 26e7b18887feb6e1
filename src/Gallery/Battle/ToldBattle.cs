/*
 * Runs a battle filled from Lua on a stage built in code, and writes its events down as text.
 * Start keeps this object alive and loads the main scene, whose LuaManager Show waits for. Show
 * then builds ground, player and stage, hooks Tell to the battle's events, lets the script fill
 * the player and calls Load; the end of loading starts Play. Every listener has to be in place
 * before Load, and the text before the first Tell.
 */
using System.Collections;
using Ostrel.Battle;
using Ostrel.Script;

namespace Gallery;

/// <summary>
/// The battle of <c>battle_demo.lua</c> on bare ground, with what the player does written beside it. Bars, texts and
/// camera belong to a stage.
/// </summary>
public sealed class ToldBattle : Demo
{
    /// <summary>Far from what the main scene shows.</summary>
    static readonly Vector3 middle = new(500, 0, 0);

    /// <summary>
    /// Grows for as long as the battle lasts; Tell shows the last eight lines of it.
    /// </summary>
    readonly List<string> told = new();
    BattlePlayer player;
    Label text;

    public override void Start()
    {
        // Without this, loading the main scene would destroy this object, and the coroutine with
        // it.
        Persist(gameObject);
        Scenes.Load("main");
        StartTask(Show());
    }

    IEnumerator Show()
    {
        while (LuaManager.Instance == null || LuaManager.Instance.UpdateFunc is null) yield return null;
        LuaManager.Instance.luaEnv.Run("require('hub').cover(true)");
        MakeGround();
        // Has to exist before the script runs below, which fetches the player through
        // BattlePlayer.Instance.
        player = new GameObject("Battle", typeof(BattlePlayer), typeof(BattleAssistant)).GetComponent<BattlePlayer>();
        MakeStage();
        BattleEvent.OnBattleEvent += Tell;
        // Loading is not over when Load returns, so the start of the battle hangs on this event.
        BattleEvent.OnLoadingCompleted += player.Play;
        player.internalHandlers["OnHit"] += (param, ep, _) => Tell(Name(ep) + " lands hit " + param);
        player.internalHandlers["OnNext"] += (_, ep, _) => Tell(Name(ep) + " lets the next begin");
        player.internalHandlers["OnDie"] += (_, ep, _) => Tell(Name(ep) + " falls");
        LuaManager.Instance.luaEnv.Run("require('battle_demo').fill(Native.Ostrel.Battle.BattlePlayer.Instance, 'trios', 3, false)");
        player.Load();
    }

    void MakeGround()
    {
        var camera = new GameObject("Camera").AddComponent<Camera>();
        (camera.clearFlags, camera.backgroundColor, camera.orthographic, camera.orthographicSize) = (CameraClear.Color, Palette.Get("lime-light"), true, 6.4f);
        Rotation down = Rotation.Euler(38, 0, 0);
        // Camera, backdrop and actors are all shifted by middle, so the view matches that of a
        // stage at the origin.
        camera.transform.SetPose(middle + down * new Vector3(0, 0, -30) + new Vector3(0, 0.8f, 0), down);
        Copy(HeroStage.Load<GameObject>("art/maps/battle/background/meadow.prefab")).transform.SetPose(middle + down * new Vector3(0, 0.52f, 20), down);
        var canvas = new GameObject("Told", typeof(Canvas), typeof(CanvasScaler));
        text = Sheet.Text(canvas.transform, "", 34, "ink", 0, 700, 1000, 460, Alignment.UpperLeft);
    }

    void MakeStage()
    {
        player.hub = new GameObject("Stage", typeof(BattleComponentHub)).GetComponent<BattleComponentHub>();
        player.hub.actorManager = player.hub.gameObject.AddComponent<BattleActorManager>();
        for (int i = 0; i < 12; i++)
        {
            var node = new GameObject("Place " + i, typeof(TimelineDirector), typeof(SoundSource), typeof(BattleActorNode)).GetComponent<BattleActorNode>();
            float away = i % 6 < 3 ? 2.2f : 5;
            // Place 8 stands 2.4 to the right and 2.2 beyond the middle, place 3 as far to the
            // left and 5.6 before it. The index also decides order, Position and facing, so the
            // four must stay in step.
            node.transform.SetPose(middle + new Vector3((i % 3 - 1) * 2.4f, 0, i < 6 ? -away - 0.6f : away), Rotation.Euler(0, i < 6 ? 0 : 180, 0));
            (node.order, node.Position, node.torward) = (i, i, i < 6 ? Vector3.forward : Vector3.back);
            player.hub.actorManager.nodes[i] = node;
        }
    }

    /// <summary>
    /// A path such as "heroes/kip.prefab" gives "kip". If the episode is no EpisodeAction, or has
    /// no role or res, the result is null, which joins into the line as nothing.
    /// </summary>
    static string Name(Episode skill) => System.IO.Path.GetFileNameWithoutExtension((skill as EpisodeAction)?.role?.res);

    void Tell(string what)
    {
        told.Add(Clock.timeSinceSceneLoaded.ToString("0.00") + "  " + what);
        text.text = string.Join("\n", told.TakeLast(8));
    }
}
