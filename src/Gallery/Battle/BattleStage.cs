/*
 * Runs whole battles on a single BattlePlayer, one line-up after the other without end. Start
 * prepares loader and pool and switches the dim effect on; Show then waits for the loader, copies
 * the player and takes it through each battle: begin, ground, actors, load, two acts, end and
 * clear. Act plays one skill between two roles while the plane darkens the rest, and must leave
 * lights, bars and camera as it found them for the next act.
 */
using System.Collections;
using Ostrel.Base;
using Ostrel.Battle;

namespace Gallery;

/// <summary>
/// The stage of the battle: two line-ups take their places, the camera leans towards those who act, and the dark falls on
/// all but the chosen ones. Then the next line-up comes, on another arrangement.
/// </summary>
public sealed class BattleStage : Demo
{
    /// <summary>Who stands where; null leaves a place free.</summary>
    static readonly string[][] lineups =
    [
        ["bram", "toro", "kip", "ilva", "fenn", "mia", "toro", "kip", "bram", "mia", "ilva", "fenn"],
        ["bram", "ilva", "kip", "fenn", null, "mia", null, "grum"],
        [null, "toro", "kip", null, "mia", null, "fenn", "bram", "ilva"],
        ["mia", "bram", "ilva", null, null, null, null, null, null, "kip", null, "toro"],
    ];

    /// <summary>
    /// Set by Show once the loader is ready and kept for all battles; Act relies on it.
    /// </summary>
    BattlePlayer player;

    public override void Start()
    {
        new GameObject("Loader").AddComponent<AssetLoader>();
        GameObjectPool.Initialize();
        Config.EnableDimEffect = true;
        StartTask(Show());
    }

    /// <summary>
    /// The switch is static and outlives this demo, so it has to be turned off again.
    /// </summary>
    public override void OnDestroy() => Config.EnableDimEffect = false;

    IEnumerator Show()
    {
        while (!AssetLoader.IsReady) yield return null;
        player = Copy(HeroStage.Load<GameObject>("art/maps/battle/player.prefab")).GetComponent<BattlePlayer>();
        for (int turn = 0; ; turn++)
        {
            string[] lineup = lineups[turn % lineups.Length];
            bool hasBoss = lineup.Contains("grum");
            // Grum stands at index 7 of his line-up, the same number that is passed here; line-ups
            // without him pass -1.
            player.BattleBegin(hasBoss ? 7 : -1, 0);
            player.SetBackground("art/maps/battle/background/" + (turn % 2 == 0 ? "meadow" : "moonlight") + ".prefab", 0);
            player.InitializeRandom(turn);
            for (int i = 0; i < lineup.Length; i++)
            {
                if (lineup[i] is null) continue;
                // The id is the place plus one, and free places leave gaps: in the second line-up
                // mia has id 6 and grum id 8.
                player.RegisterActor((uint)i + 1, i, "art/heroes/" + lineup[i] + ".prefab");
                player.GetRole((uint)i + 1, true).isBoss = lineup[i] == "grum";
            }
            bool isLoaded = false;
            BattleEvent.LoadingEventHandler tell = () => isLoaded = true;
            // Registered before Load, so that the signal isn't missed even if loading ends at
            // once. The delegate is kept in a variable because the same one has to be removed
            // afterwards; the player lives on and would otherwise collect a handler per battle.
            player.RegisterLoadingCompleteHandler(tell);
            player.Load();
            while (!isLoaded) yield return null;
            player.UnRegisterLoadingCompleteHandler(tell);
            player.lightController.SwitchLight(1);
            yield return Wait.Seconds(2);
            // The same pair acts twice with the parts swapped, so each end of the line-up strikes
            // once and is struck once.
            yield return Act(player.roles.Values.First(), player.roles.Values.Last());
            yield return Act(player.roles.Values.Last(), player.roles.Values.First());
            player.lightController.SwitchLight(2);
            player.hub.NotifyBattleEnd();
            yield return Wait.Seconds(2);
            player.ClearBattle();
        }
    }

    /// <summary>What the scripts do around a skill.</summary>
    IEnumerator Act(Role caster, Role target)
    {
        var plane = player.GetComponent<DimPlaneRenderer>();
        plane.SetBattlePlayer(player);
        foreach (Role role in player.roles.Values)
            plane.AddDimObject(new() { roleId = role.id, rootObj = role.roleGO, dimSortingLayerName = "Jumpout", dimPlaneRenderer = plane });
        // Filled before the plane goes up. The loop below reads the set too, and fades the bars of
        // roles that aren't in it.
        player.lightTargetsSet.UnionWith([caster.id, target.id]);
        plane.SetDimPlaneActive(true, false, null);
        foreach (Role role in player.roles.Values)
            if (role.node.Hud != null && !player.lightTargetsSet.Contains(role.id)) role.node.Hud.SetAlpha(0.12f);
        player.cameraGroupController.SkillFouces(caster.node);
        caster.node.card.animator.SetTrigger("SkillStart");
        yield return Wait.Seconds(1);
        player.cameraGroupController.AttackFouces(caster.node);
        player.cameraGroupController.DefendFouces(target.node);
        caster.node.card.animator.SetTrigger("SpecialAbility");
        yield return Wait.Seconds(0.5f);
        target.node.card.animator.SetTrigger("Hit");
        yield return Wait.Seconds(0.6f);
        player.cameraGroupController.Recover();
        // An emptied set keeps this pair from staying lit in the next act.
        player.lightTargetsSet.Clear();
        plane.SetDimPlaneActive(false, false, null);
        // Brings back the bars that were faded to 0.12.
        player.hub.hudManager.SetAlpha(1);
        yield return Wait.Seconds(0.6f);
        // Done only 0.6 seconds after the plane was switched off. Every role is added anew by the
        // next act, so none may stay behind.
        foreach (Role role in player.roles.Values) plane.RemoveDimObject(role.roleGO);
    }
}
