/*
 * Checks the powers of the defence game, from a single strike to the choice after a wave. Begin
 * opens a level, Soldier puts a motionless target below the place where powers strike, and Fire
 * sets off one power without card or owner. Other tests go through SkillManager, which keeps cards
 * on tables, powers that strike again and lasting changes in separate lists, or through the panel
 * that offers them. Effects run over frames, so tests step the host and then compare life, bonuses
 * or lists.
 */
using ZoraVurEzororu;

namespace Games.Tests;

/// <summary>The powers of the defence game: cards, strikes, help, and the choice after a wave.</summary>
public class DefenceSkillTests : ClientTest
{
    const string Game = "zoravurezororu";

    static GameManager game => GameManager.Instance;
    static SkillManager skills => SkillManager.Instance;
    static BuyBarracksManager board => BuyBarracksManager.Instance;
    static HeightenManager raises => HeightenManager.Instance;
    /// <summary>
    /// Read straight from the dictionary, so it throws if the panel has not been created yet.
    /// </summary>
    static ReadyPanel ready => (ReadyPanel)UIManager.Instance.panelsDic[nameof(ReadyPanel)];
    static SelectivePowerPanel choice => (SelectivePowerPanel)UIManager.Instance.panelsDic[nameof(SelectivePowerPanel)];

    void Begin(int level = 8)
    {
        Open(Game, level);
        host.Step(10);
    }

    /// <summary>One soldier who stands still below the place where powers strike.</summary>
    static CharacterBase Soldier(Team team, Barracks home = null)
    {
        var squad = ObjectPoolManager.Instance.Spawn("CharacterTeam").GetComponent<CharacterTeam>();
        squad.transform.position = skills.skillReleasePosTransform.position;
        // Fills the squad, and so has to come before its first member is taken from the list.
        squad.SetCharacterNumber(team, Profession.Infantry, 1);
        (squad.CharacterAttributes.MoveSpeed, squad.CharacterAttributes.AttackDistance) = (0, 0);
        // Joins the squad to its barracks, as if it had been sent out from there.
        if (home != null) home.CharacterTeamList.Add(squad);
        CharacterBase one = squad.CharacterBaseList[0];
        // Half of his life is gone, so that both harm and healing can be seen, and the other
        // values start at nothing.
        one.characterAttributes = new CharacterAttributes { MaxHp = 1000, CurrentHp = 500 };
        return one;
    }

    static SkillBase Fire(SkillName name, float strength)
    {
        // The prefab is named after the power: Thunder is made from "ThunderSkill".
        var power = Copy(ZoraVurEzororuEnter.allPrefabs.GetPrefab(name + "Skill"), skills.skillReleasePosTransform.position, Rotation.identity, GandryCopy.level.transform).GetComponent<SkillBase>();
        // The strength is given before the attack begins.
        power.SetATK(strength);
        power.Attack();
        return power;
    }

    [Theory]
    [InlineData(SkillName.Thunder)]
    [InlineData(SkillName.Flame)]
    [InlineData(SkillName.Aerolite)]
    [InlineData(SkillName.SwordArray)]
    public void A_strike_hits_enemies_eight_times_and_is_gone(SkillName name)
    {
        Begin();
        (CharacterBase enemy, CharacterBase own) = (Soldier(Team.Red), Soldier(Team.Blue));
        SkillBase strike = Fire(name, 150);
        host.Step(170);
        // The range is narrower than one hit: as eight equal parts of 150 a hit takes 18.75, so
        // seven would leave 368.75 and nine 331.25, both outside.
        Assert.InRange(enemy.characterAttributes.CurrentHp, 340, 360);
        Assert.Equal(500, own.characterAttributes.CurrentHp);
        host.Step(15);
        // The variable still holds its reference, so it is compared with ==, which also holds for
        // an object that has been destroyed.
        Assert.True(strike == null);
    }

    [Fact]
    public void Help_lasts_for_a_while()
    {
        Begin();
        CreatBarracks holder = board.Place(DefencePlayer.Area(1, 0), Profession.Infantry, 1);
        (CharacterBase own, CharacterBase enemy) = (Soldier(Team.Blue, holder.barracks), Soldier(Team.Red));
        SkillBase cure = Fire(SkillName.Cure, 100);
        Until("it has healed", () => cure == null);
        // From 500 the cure of 100 leads to about 600, with some room for how its steps fall on
        // the frames.
        Assert.InRange(own.characterAttributes.CurrentHp, 590, 625);
        Assert.Equal(500, enemy.characterAttributes.CurrentHp);

        // Kept before any help begins, to compare with during it and afterwards.
        float breath = holder.GetComponentInChildren<RespiratoryEffect>().speed;
        foreach (SkillName name in new[] { SkillName.Inspire, SkillName.Stunt, SkillName.SpeedUp }) Fire(name, 2);
        CharacterAttributes all = raises.allCharacterAttributesHeighten;
        // The bonuses are added: the interval between attacks becomes shorter by 2, and the pace
        // of the barracks goes from 1 to 3.
        Assert.Equal((2f, 2f, -2f, 2f, 3f), (all.ATK, all.Defense, all.AtkInterval, all.MoveSpeed, raises.barracksGenerateCharacterSpeedUp));
        Assert.Equal((2f, 2f, 3f, breath + 2), (own.characterAttributes.ATK, own.characterAttributes.Defense, holder.barracks.generateCharacterInterval.speed, holder.GetComponentInChildren<RespiratoryEffect>().speed));
        // What is built meanwhile breathes on as it began.
        CreatBarracks later = board.Place(DefencePlayer.Area(1, 1), Profession.Infantry, 1);
        // A little more than ten seconds at 60 frames a second, after which the help has run out.
        host.Step(620);
        Assert.Equal((new CharacterAttributes(), 1f), (raises.allCharacterAttributesHeighten, raises.barracksGenerateCharacterSpeedUp));
        Assert.Equal((0f, 0f), (own.characterAttributes.ATK, own.characterAttributes.Defense));
        // Both barracks must end at their first values. Taking the bonus of 2 from the later one,
        // which never had it, would leave its breath too slow.
        Assert.All(new[] { holder, later }, one => Assert.Equal((1f, breath), (one.barracks.generateCharacterInterval.speed, one.GetComponentInChildren<RespiratoryEffect>().speed)));
    }

    [Fact]
    public void What_a_profession_becomes_holds_for_barracks_and_shop_and_closes_the_other_way()
    {
        Begin();
        CreatBarracks infantry = board.Place(DefencePlayer.Area(1, 0), Profession.Infantry, 3), archer = board.Place(DefencePlayer.Area(1, 1), Profession.Archer, 1);
        // Changes the barracks that already stand and keeps their level; other professions are
        // left alone.
        skills.AddOneTransferSkill(SkillName.Infantry2Juggernaut);
        Assert.Equal(((Profession.Infantry2Juggernaut, 3), Profession.Archer), ((infantry.barracks.profession, infantry.barracks.level), archer.barracks.profession));
        // The shop sells the new profession in place of the old one from now on.
        Assert.Contains(Profession.Infantry2Juggernaut, ready.randomProfessIndex);
        Assert.DoesNotContain(Profession.Infantry, ready.randomProfessIndex);
        // Taking one branch strikes both from what can still be had.
        Assert.Equal([SkillName.Infantry2Warrior, SkillName.Infantry2Juggernaut], skills.ContGetSkill);

        float life = raises.allCharacterAttributesHeighten.MaxHp;
        // Taken twice, the power raises life only once.
        for (int i = 0; i < 2; i++) skills.AddOneTransferSkill(SkillName.MaxHpUp_Level2);
        Assert.Equal(life + skills.GetATK(SkillName.MaxHpUp_Level2, UsableTime.Perpetual), raises.allCharacterAttributesHeighten.MaxHp);
    }

    [Fact]
    public void Cards_fill_the_tables_and_a_double_tap_uses_one()
    {
        Begin();
        int places = skills.consumingSkillTableList.Count;
        for (int i = 0; i < places; i++) skills.AddOneConsumingSkill(SkillName.Thunder);
        Assert.Null(skills.GetANullTable());
        // No table is free, so the oldest card is used up at once and the new one takes its place.
        skills.AddOneConsumingSkill(SkillName.Cure);
        // Gives null for an empty table, which is how a test sees that a card was used.
        SkillUI Card(int table) => skills.consumingSkillTableList[table].canDragGameObject == null ? null : skills.consumingSkillTableList[table].canDragGameObject.GetComponent<SkillUI>();
        // The first one made room, and strikes a second later.
        Assert.Equal(SkillName.Cure, Card(0).skillName);
        // He is placed after the card was used and is still hit, because the strike comes between
        // 50 and 80 frames later.
        CharacterBase enemy = Soldier(Team.Red);
        host.Step(50);
        Assert.Equal(500, enemy.characterAttributes.CurrentHp);
        host.Step(30);
        Assert.True(enemy.characterAttributes.CurrentHp < 500);
        // Lets the first strike run out, so that harm seen later can only come from the second
        // card.
        host.Step(180);

        // The place is kept in advance, because the card is gone after the double tap.
        Vector2 last = game.mainCamera.WorldToScreenPoint(Card(places - 1).transform.position);
        enemy.characterAttributes.CurrentHp = 500;
        // One tap with a long wait only opens the note and leaves the card on its table.
        Tap(last, after: 60);
        Assert.True(CardNote.Instance.sheet.activeSelf && Card(places - 1) != null);
        // Six frames lie between these two taps, few enough to count as a double tap, which uses
        // the card and closes the note.
        Tap(last, after: 6);
        Tap(last, after: 80);
        Assert.False(CardNote.Instance.sheet.activeSelf);
        Assert.Null(Card(places - 1));
        Assert.True(enemy.characterAttributes.CurrentHp < 500);
        Assert.Equal(1, Clock.timeScale);
    }

    [Fact]
    public void A_power_that_is_owned_strikes_again_and_again_while_a_wave_is_fought()
    {
        Begin();
        for (int i = 0; i < 2; i++) skills.AddOneSceneSkill(SkillName.Thunder);
        // Getting the same power twice leaves one entry, not two.
        Skill row = Assert.Single(skills.currentHaveSceneSkillList);
        row.skillTriggerInter = 4;
        SkillBase Strike() => GandryCopy.level.GetComponentInChildren<SkillBase>();
        // Outside a battle nothing strikes, and the time does not count toward the first strike
        // either, or it would come too early below.
        host.Step(300);
        Assert.Null(Strike());
        game.ChangeState(GameState.Battle);
        // At 60 frames a second 230 frames are 3.8 seconds, just short of the interval of 4; the
        // next 20 carry it past.
        host.Step(230);
        Assert.Null(Strike());
        host.Step(20);
        Assert.Equal(row.skillNumber, Strike().atk);
    }

    [Fact]
    public void Three_different_powers_are_offered_and_one_is_taken()
    {
        Begin();
        EnemyManager.Instance.currentWave = 2;
        var seen = new HashSet<int>();
        for (int i = 0; i < 8; i++)
        {
            UIManager.Instance.ShowPanel<SelectivePowerPanel>();
            host.Step(20);
            // The three offers must differ from one another.
            Assert.Equal(3, choice._powerItems.Select(item => item._skill).Distinct().Count());
            seen.UnionWith(choice._powerItems.Select(item => item._skill.level));
            // Takes the left, middle and right offer in turn over the rounds.
            PowerItem taken = choice._powerItems[i % 3];
            Tap(game.uiCamera.WorldToScreenPoint(taken.transform.position), after: 20);
            Assert.Equal([taken], choice._powerItems.Where(item => item.isSelective));
            Until("the battle to go on", () => !choice.isShowing);
            Assert.Equal(GameState.Buy, game.gameState);
            // Where a taken power is kept depends on how often it can be used: as a card on a
            // table, among those that strike again, or among the lasting ones.
            bool isOwned = taken._skill.UsableTimes switch
            {
                UsableTime.Once => skills.consumingSkillTableList.Exists(table => table.canDragGameObject != null),
                UsableTime.Sustained => skills.currentHaveSceneSkillList.Contains(taken._skill),
                _ => skills.currentHaveTransferSkillList.Contains(taken._skill),
            };
            Assert.True(isOwned);
        }
        // Over the eight rounds powers of levels 1, 2 and 3 have been offered.
        Assert.Equal([1, 2, 3], seen.Order());
    }

    [Theory]
    [InlineData(2)]
    [InlineData(0)]
    public void With_few_powers_left_those_are_offered_and_without_any_the_battle_goes_on(int left)
    {
        Begin();
        EnemyManager.Instance.currentWave = 2;
        // Keeps only the first entries: with 2 left, two offers are shown; with 0 the panel closes
        // by itself.
        skills.SkillDatas.RemoveRange(left, skills.SkillDatas.Count - left);
        UIManager.Instance.ShowPanel<SelectivePowerPanel>();
        host.Step(40);
        Assert.Equal((left, left > 0), (choice._powerItems.Count(item => item.gameObject.activeSelf), choice.isShowing));
    }

    [Theory]
    [InlineData(3, 2, SkillName.Infantry2Warrior)]
    [InlineData(3, 3, SkillName.Infantry2Juggernaut)]
    [InlineData(7, 3, SkillName.Mage2Summoner)]
    public void A_level_that_introduces_a_profession_offers_its_branches(int level, int wave, SkillName offered)
    {
        Begin(level);
        EnemyManager.Instance.currentWave = wave;
        // Puts the branch among the powers that can no longer be had; the wave that introduces its
        // profession still has to offer it, as the third.
        skills.ContGetSkill.Add(offered);
        UIManager.Instance.ShowPanel<SelectivePowerPanel>();
        Assert.Equal(offered, choice._powerItems[2]._skill.powerName);
    }

    [Fact]
    public void The_lesson_offers_cards_alone()
    {
        Begin(1);
        // The step is set by hand instead of playing the lesson up to here, and before the panel
        // is shown, since it decides what is offered.
        TutorialManager.Instance.tutorialState = TutorialManager.TutorialState.GiveOnceProp;
        EnemyManager.Instance.currentWave = 2;
        UIManager.Instance.ShowPanel<SelectivePowerPanel>();
        Assert.All(choice._powerItems, item => Assert.Equal(UsableTime.Once, item._skill.UsableTimes));
        host.Step(20);
        // Takes the card directly, without a tap, and the lesson then asks the player to use it.
        choice._powerItems[0].Get();
        Until("the next step", () => TutorialManager.Instance.tutorialState == TutorialManager.TutorialState.UseProp);
    }
}
