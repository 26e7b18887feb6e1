/*
 * Tests two helpers: EpisodeDirectorGroup, which lends timeline directors to skills and collects
 * them in LateUpdate, and CardHelper, whose calls have to bear null cards and roles and a battle
 * that is not there.
 */
using Engine;
using Engine.Testing;
using Ostrel.Battle;

namespace Battle.Tests.Core;

/// <summary>What the client has for scripts only.</summary>
public class ScriptHelperTests : EngineTest
{
    [Fact]
    public void A_group_lends_a_director_to_each_skill_and_takes_back_those_that_have_ended()
    {
        var owner = new GameObject("Skills", typeof(TimelineDirector));
        owner.GetComponent<TimelineDirector>().playOnStart = false;
        var group = new EpisodeDirectorGroup(owner);
        EpisodeAction[] skills = [.. new[] { 0.5, 0.5, 9 }.Select(static length => new EpisodeAction { skill = new Timeline { length = length } })];
        var lent = new List<string>();
        void Play(EpisodeAction skill) => group.Play(skill, SkillType.Unknown, (director, _) => lent.Add(director.name));

        foreach (EpisodeAction skill in skills) Play(skill);
        // The owner's own director goes first. The other two skills find it busy, so two more are
        // made and numbered.
        Assert.Equal(["Skills", "Skills_1", "Skills_2"], lent);
        group.SetSkillType(skills[0], SkillType.OnHit);
        Assert.True(group.IsExistSkillType(SkillType.OnHit));

        // 40 frames are about 0.67 s: both skills of 0.5 s are over and the one of 9 s still
        // plays.
        host.Step(40);
        group.LateUpdate();
        Assert.Equal((true, 2, 1), (group.IsSkillDirty(), group.idleGroup.Count, group.playingGroup.Count));
        // The dirty mark lasts from one LateUpdate to the next.
        group.LateUpdate();
        Assert.Equal((false, false), (group.IsSkillDirty(), group.IsExistSkillType(SkillType.OnHit)));
        group.Stop(skills[2]);
        Assert.False(group.IsPlayingEpisode());

        group.Clear();
        Play(skills[0]);
        host.Step(1);
        // The count goes on after Clear, so the name is new. Clear destroyed the directors that
        // were made but left the owner.
        Assert.Equal("Skills_3", lent[^1]);
        Assert.True(owner != null && GameObject.Find("Skills_1") == null);
    }

    [Fact]
    public void Settings_of_cards_stand_missing_cards_roles_and_players()
    {
        CardHelper.SetBossScale(3); // Nobody plays, so this is lost.
        CardHelper.PlayerStandEffect(null, null);
        CardHelper.SetRoleIsPvpEnemy(null, true);
        var player = new GameObject("Battle").AddComponent<BattlePlayer>();
        // 1.1 is the player's own start value, as the 3 was set before it existed.
        Assert.Equal((1.1f, false, false, Vector3.zero), (player.bossScale, CardHelper.GetRoleIsPvpEnemy(null), CardHelper.CardHaveShowEffect(null), CardHelper.GetOffsetPos(null)));

        CardHelper.SetBossScale(1.5f);
        var config = new GameObject("Card").AddComponent<CardConfig>();
        (config.cardOffsetPos, config.cardShowEffectPath) = (Vector3.up, "show");
        var card = config.gameObject.AddComponent<Card>();
        card.config = config;
        Assert.Equal((1.5f, true, Vector3.up), (player.bossScale, CardHelper.CardHaveShowEffect(card), CardHelper.GetOffsetPos(card)));
    }
}
