/*
 * Builds battles on a BattlePlayer without playing them, and looks at what the calls leave behind:
 * the episodes inside a skill, the registered roles and weapons, and the places they hold. Order
 * matters, since what is appended goes to the skill that was begun and not yet ended. Skill reads
 * that open skill, and Kinds turns a list of episodes into short text for comparison.
 */
using Engine;
using Engine.Testing;
using Ostrel.Battle;

namespace Battle.Tests.Core;

public class BuildingTests : EngineTest
{
    readonly BattlePlayer player;

    public BuildingTests() => player = new GameObject("Battle").AddComponent<BattlePlayer>();

    EpisodeAction Skill() => (EpisodeAction)player.currentAction;

    /// <summary>
    /// Cuts the first seven letters off the type name, so an EpisodeHud reads as Hud; a shorter
    /// name would throw.
    /// </summary>
    static string Kinds(IEnumerable<Episode> held) => string.Join(" ", held.Select(episode => episode.GetType().Name["Episode".Length..]));

    [Fact]
    public void What_belongs_to_a_skill_is_kept_by_hit()
    {
        player.RegisterActor(1, 0, "hero");
        player.RegisterActor(7, 6, "foe");
        player.BeginSkill(1, [7], "slash", 3);
        player.AppendSegmentTarget([7]);
        player.AppendHud(7, -10, 0, 0, 0, 1, 10);
        player.AppendTalkingBubble(1, "Ha!", -1, 0);
        player.AppendAction(7, "hurt", 1);
        player.InsertHightLight(1, true);
        player.AppendFloatText(7, "normal", "10", 0, 0, 0, 0, "");
        EpisodeAction skill = Skill();
        player.EndSkill();
        player.AppendHud(7, -10, 0, 0, 0, 1, 10); // Belongs to nothing.

        // The last number of AppendAction picked hit 1, while the bubble went beside the hits and
        // the high light into the battle's own list, behind the skill. The second hud came after
        // EndSkill and is found in none of them.
        Assert.Equal(["Hud BuffFx FloatText", "Action"], skill.onHitAction.Select(Kinds));
        Assert.Equal("TalkingBubble", Kinds(skill.viceAction));
        Assert.Equal("Action HighLight", Kinds(player.episodes));
    }

    [Fact]
    public void What_an_actor_has_summoned_dies_with_it()
    {
        player.RegisterActor(1, 0, "hero");
        player.RegisterActor(2, 3, "caller");
        player.RegisterWeapon(13); // Has no place, so it does not die with the actor on the first one.
        player.RegisterSummoned(14, 2, "wolf");
        player.BeginSkill(1, "rage", 0);

        player.AppendAction(2, "caller_die", 0);
        player.AppendAction(1, "hero_die", 0);
        player.AppendAction(2, "caller_hurt", 0);
        // The caller's death brings its wolf, 14, in right behind it; the hero's death and the
        // caller's later hurt add only themselves.
        Assert.Equal([2u, 14, 1, 2], Skill().onHitAction[0].Select(e => ((EpisodeAction)e).caster));
        Assert.Throws<ArgumentException>(() => player.RegisterSummoned(15, 9, "wolf"));
        Expect("No pal in battle which id == 9");
        Assert.Throws<ArgumentException>(() => player.RegisterActor(1, 4, "twin"));
        Assert.DoesNotContain(15u, player.weapons.Keys);
    }

    [Fact]
    public void A_new_battle_takes_nothing_over_from_the_last()
    {
        player.RegisterActor(1, 8, "boss");
        Role role = player.roles[1];
        role.isBoss = role.isPvpEnemy = true;
        player.SetActorBossHpData(1, 0, 50);
        role.NotifyDead();
        player.BeginSkill(1, [1], "slash", 3);
        player.AppendAction(1, "hurt", 2).SetSkillProperty("die", 1);
        player.ClearBattle();
        Assert.DoesNotContain(true, player.layoutLoader.layout);

        player.AppendHud(1, -10, 0, 0, 0, 1, 10); // The skill that it would belong to is gone.
        player.RegisterWeapon(13);
        // The very Role of the old boss comes back as the weapon, so whatever clearing had left on
        // it would show here.
        Assert.Same(role, player.weapons[13]);
        Assert.Equal((null, 0, false, false, false, 0), (role.res, role.position, role.isBoss, role.isPvpEnemy, role.IsDead(), role.hudData.bossHpData.data.Count));
        for (int i = 0; i < 2; i++)
        {
            player.BeginSkill(1, null, 0);
            Assert.Equal((0, 0, 0), (Skill().onHitAction.Count, Skill().targets.Count, Skill().GetSkillProperty("die")));
        }
    }

    [Fact]
    public void Lists_of_targets_may_be_used_twice_by_scripts()
    {
        List<uint> first = [7], second = [8];
        player.BeginSkill(1, null, 0);
        player.AppendSegmentTargetNew(first, first);
        player.AppendSegmentTargetNew(second, second);
        Assert.Equal([[7], [8]], Skill().targets);
        player.ClearBattle();
        // The script still holds its list; what it adds now must not turn up in a skill begun
        // later.
        second.Add(9);
        player.BeginSkill(1, null, 0);
        Assert.Empty(Skill().rootSourceIds);
    }

    [Fact]
    public void The_lower_side_goes_on_to_the_next_stage()
    {
        player.RegisterActor(1, 2, "hero");
        player.RegisterActor(7, 8, "foe");
        player.RegisterSummoned(14, 7, "wolf");
        player.RegisterWeapon(13);
        player.BeginSkill(1, "slash", 0);
        // Foe 7 on place 8 goes and takes its wolf with it, while hero 1 on place 2 and the weapon
        // without a place stay.
        player.ClearBattleRightPals();
        Assert.Equal([1u], player.roles.Keys);
        Assert.Equal([13u], player.weapons.Keys);
        Assert.Empty(player.episodes);
        player.RegisterActor(7, 8, "next foe");
    }
}
