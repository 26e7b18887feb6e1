/*
 * Puts squads on the field by hand and checks, in exact numbers, whom a blow reaches and what it
 * costs. A test calls Begin first, because Squad takes its fighters from the pools of the opened
 * game. Swing then starts a blow, host.Step or Until lets it land, and Lost reads the damage
 * soldier by soldier. Squads neither walk nor look for targets unless a test gives them speed or
 * range, so the losses come from the blows the test itself starts.
 */
using ZoraVurEzororu;

namespace Games.Tests;

/// <summary>Soldiers and squads of the defence game, and how each profession strikes.</summary>
public class DefenceUnitTests : ClientTest
{
    const string Game = "zoravurezororu";

    /// <summary>Rows that are open from the start.</summary>
    const float Row = 2.55f, OtherRow = 1;

    /// <summary>
    /// Read afresh on each use; a static field would hold on to the instance that the first test
    /// found.
    /// </summary>
    static ObjectPoolManager pools => ObjectPoolManager.Instance;

    void Begin()
    {
        Open(Game, 3);
        host.Step(10);
    }

    /// <summary>A squad that stays where it is put and does nothing by itself, unless its range says otherwise.</summary>
    static CharacterTeam Squad(Team team, Profession profession, float x, int number = 1, float y = Row, float range = 0)
    {
        var squad = pools.Spawn("CharacterTeam").GetComponent<CharacterTeam>();
        squad.transform.position = new Vector3(x, y, 0);
        // This fills CharacterBaseList, so it has to come before the loop over the soldiers.
        squad.SetCharacterNumber(team, profession, number);
        (squad.CharacterAttributes.MoveSpeed, squad.CharacterAttributes.AttackDistance) = (0, range);
        // Each soldier gets values of his own, so that losses can be told apart. With 10000 health
        // he outlives the heaviest loss tested here, 1300.
        foreach (CharacterBase one in squad.CharacterBaseList) one.characterAttributes = new CharacterAttributes { MaxHp = 10000, CurrentHp = 10000, ATK = 100 };
        return squad;
    }

    static CharacterBase First(CharacterTeam squad) => squad.CharacterBaseList[0];

    /// <summary>What each of a squad has lost.</summary>
    static float[] Lost(CharacterTeam squad) => [.. squad.CharacterBaseList.Select(one => one.characterAttributes.MaxHp - one.characterAttributes.CurrentHp)];

    /// <summary>
    /// Starts a blow of 100 directly, past the squad's own choice of a target; null means that
    /// there is none. Blows that fly or swing land some frames later, so step the host before
    /// reading Lost. Healing shows at once.
    /// </summary>
    static void Swing(CharacterTeam squad, ICanBeAttack target) => First(squad).GetComponent<AttackBase>().Attack(First(squad), target, 100);

    /// <summary>
    /// Defense is taken off the attack and the rest is kept in bounds: 200 - 50 = 150, 5 - 100 is
    /// raised to 10, and 5000 - 0 is cut to 1000.
    /// </summary>
    [Theory]
    [InlineData(200, 50, 150)]
    [InlineData(5, 100, 10)]
    [InlineData(5000, 0, 1000)]
    public void A_blow_takes_from_10_to_1000(float atk, float defense, float damage)
    {
        Begin();
        CharacterTeam squad = Squad(Team.Red, Profession.Infantry, 2, 2);
        First(squad).characterAttributes.Defense = defense;
        // The squad passes the blow to one soldier and returns him; the second loses nothing. An
        // attacker of null is allowed.
        Assert.Same(First(squad), squad.BeAttack(null, atk, false, false));
        Assert.Equal([damage, 0], Lost(squad));
        // Healing stops at MaxHp, otherwise the loss would turn negative.
        First(squad).RestoreBloodVolume(1_000_000);
        Assert.Equal([0, 0], Lost(squad));
    }

    [Fact]
    public void Squads_march_meet_and_fall_in_their_own_row_and_go_back_to_their_pools()
    {
        Begin();
        // The one in the other row is the closest of the three, only 0.5 away, so a search that
        // ignored rows would pick it. The nearest in the hero's own row is 1.8 away, beyond his
        // range of 1, so he has to walk first.
        CharacterTeam hero = Squad(Team.Blue, Profession.Infantry, 1, range: 1), near = Squad(Team.Red, Profession.Infantry, 2.8f), far = Squad(Team.Red, Profession.Infantry, 3.4f), beside = Squad(Team.Red, Profession.Infantry, 1.5f, y: OtherRow);
        // With 1 health left even the smallest blow, 10, is deadly.
        First(near).characterAttributes.CurrentHp = First(beside).characterAttributes.CurrentHp = 1;
        hero.CharacterAttributes.MoveSpeed = 1;
        Until("somebody in its way", () => hero.teamState == TeamState.Battle);
        Assert.Same(near, hero.targetTeam);
        CharacterBase victim = First(near);
        Until("the first blow", () => victim.IsDead());
        Until("the next one", () => hero.targetTeam == (ICanBeAttack)far);
        // The squad is already put away when the next target is chosen. Its soldier goes back to
        // his own pool separately, once he has faded.
        Assert.Equal((TeamState.Dead, false), (near.teamState, near.gameObject.activeSelf));
        Assert.False(beside.IsDead());
        Until("it has faded", () => !victim.gameObject.activeSelf);
        Assert.Contains(victim.gameObject, pools.allPool["Character_Infantry"].notInUseObjects);

        // Whoever comes back from the pool is as good as new, also on the other side.
        CharacterTeam anew = Squad(Team.Blue, Profession.Infantry, 1, 2, OtherRow - 1.55f);
        // The third row is at 1 - 1.55 = -0.55. A soldier who died red must now show only the blue
        // model, and run again instead of staying dead.
        Assert.All(anew.CharacterBaseList, one => Assert.Equal((State.Run, true, false), (one.characterState, one.Model_Blue.activeSelf, one.Model_Red.activeSelf)));
        Assert.All(anew.CharacterBaseList.SelectMany(one => one.Model_Blue.GetComponentsInChildren<SpriteRenderer>()), part => Assert.Equal(1, part.color.a));

        // Whoever is not on the field yet has no target, and listens to nobody.
        CharacterTeam outside = Squad(Team.Red, Profession.Archer, 4.8f, y: OtherRow - 1.55f, range: 8);
        // The other squad is 3.8 away in the same row, well within the range of 8, so only the
        // place outside the field keeps the archer from aiming.
        host.Step(5);
        Assert.Equal((null, null), (outside.targetTeam, anew.OnDead));

        // The player's squads leave the field on the right.
        anew.transform.position = new Vector3(4.3f, 0, 0);
        // Crossing the edge counts as death, though nobody has struck the squad.
        host.Step(2);
        Assert.True(anew.IsDead());
    }

    [Fact]
    public void Who_falls_before_his_blow_lands_hurts_nobody()
    {
        Begin();
        CharacterTeam striker = Squad(Team.Blue, Profession.Infantry, 1), target = Squad(Team.Red, Profession.Infantry, 2);
        Swing(striker, First(target));
        // Five frames end between the start of the swing and its landing; the sixty after the
        // death would be enough for a blow that was still coming.
        host.Step(5);
        striker.AllCharacterDie();
        host.Step(60);
        Assert.Equal([0], Lost(target));
    }

    // The target is the first soldier of a squad of three; behind it stands a squad of its own side, beyond it one of the striker's.
    [Theory]
    [InlineData(Profession.Infantry, 100, 0, 0)]
    [InlineData(Profession.Archer, 100, 0, 0)]
    [InlineData(Profession.Mage, 100, 0, 0)]
    // The ball hits all near by, its target twice.
    [InlineData(Profession.Archer2Artillery, 200, 100, 100)]
    [InlineData(Profession.Mage2HammerMage, 200, 100, 100)]
    public void Each_profession_strikes_whom_it_should(Profession profession, float first, float second, float third)
    {
        Begin();
        // The friend stands only 0.2 behind the target, so a strike that hits an area without
        // asking for the side would hurt him too.
        CharacterTeam striker = Squad(Team.Blue, profession, 1), target = Squad(Team.Red, Profession.Infantry, 2.2f, 3), friend = Squad(Team.Blue, Profession.Infantry, 2.4f);
        Swing(striker, First(target));
        host.Step(100);
        Assert.Equal([first, second, third], Lost(target));
        Assert.Equal([0], Lost(friend));
        // Without anybody left to strike.
        Swing(striker, null);
        // Nothing is asserted afterwards: a swing at null and the frames that follow have to pass
        // without an exception.
        host.Step(60);
    }

    [Fact]
    public void What_a_squad_has_shot_flies_on_without_it()
    {
        Begin();
        CharacterTeam striker = Squad(Team.Blue, Profession.Archer2Artillery, 0.6f), target = Squad(Team.Red, Profession.Infantry, 3.6f);
        Swing(striker, First(target));
        // The target is 3 away, so after thirty frames the shot is still in the air.
        host.Step(30);
        Assert.Equal([0], Lost(target));
        striker.AllCharacterDie();
        // Only the places for soldiers are left beneath the dead squad. A shot still hanging there
        // would go away together with it.
        Assert.Equal(striker.creatCharacterPos.Count, striker.transform.childCount);
        host.Step(60);
        // The blow and the ball give 100 each, although the striker is long gone.
        Assert.Equal([200], Lost(target));
    }

    [Fact]
    public void Hammers_fall_on_the_five_nearest_and_friends_take_up_places()
    {
        Begin();
        CharacterTeam striker = Squad(Team.Blue, Profession.Mage2HammerMage, 0.6f), friend = Squad(Team.Blue, Profession.Infantry, 1.2f), far = Squad(Team.Red, Profession.Infantry, 3.6f), near = Squad(Team.Red, Profession.Infantry, 2, 5);
        Swing(striker, First(far));
        // Five hammers go to the nearest five, whoever they are. Two are used up by the mage at
        // 0.6 and his friend at 1.2 without harm, and three fall on the squad at 2, 100 each. The
        // far target gets only the 100 of the blow itself.
        host.Step(100);
        // The mage himself and his friend are two of the five.
        Assert.Equal((100, 300), (Lost(far)[0], Lost(near).Sum()));
        Assert.Equal([0], Lost(friend));
    }

    [Fact]
    public void A_counter_shield_gives_back_what_it_took_but_never_to_its_like()
    {
        Begin();
        CharacterTeam shield = Squad(Team.Red, Profession.ShieldSoldier2CounterShield, 2), striker = Squad(Team.Blue, Profession.Infantry, 1), like = Squad(Team.Blue, Profession.ShieldSoldier2CounterShield, 1, y: OtherRow);
        host.Step(2);
        (First(shield).characterAttributes.Defense, First(striker).characterAttributes.Defense) = (50, 30);
        // The shield loses 200 - 50 = 150 and hands those 150 back, of which the striker's own
        // Defense takes 30, leaving 120.
        shield.BeAttack(First(striker).gameObject, 200, false, false);
        Assert.Equal((150f, 120f), (Lost(shield)[0], Lost(striker)[0]));
        // The shield loses another 150, 300 in all. The other counter shield takes 150 and returns
        // nothing, or the first would have lost more and the two could go on without end.
        shield.BeAttack(First(like).gameObject, 200, false, false);
        Assert.Equal((300f, 150f), (Lost(shield)[0], Lost(like)[0]));
    }

    [Theory]
    [InlineData(Profession.ShieldSoldier2HealingShield)]
    [InlineData(Profession.Cavalry2Paladin)]
    public void Healers_heal_their_own_side_but_not_themselves(Profession profession)
    {
        Begin();
        CharacterTeam healer = Squad(Team.Blue, profession, 1), friend = Squad(Team.Blue, Profession.Infantry, 1.5f), enemy = Squad(Team.Red, Profession.Infantry, 2);
        // All three are hurt first, since healing somebody at full health would not show.
        foreach (CharacterTeam squad in new[] { healer, friend, enemy }) First(squad).characterAttributes.CurrentHp -= 500;
        Swing(healer, null);
        // No frame is stepped in between: the 100 come back within the call to Attack.
        Assert.Equal((500f, 400f, 500f), (Lost(healer)[0], Lost(friend)[0], Lost(enemy)[0]));
        // Seen at whom life comes back to, and at nobody else.
        Assert.Equal([First(friend).model], FindObjects<ParticleSystem>().Where(effect => effect.name.StartsWith("Therapeutic")).Select(effect => effect.transform.parent));
    }

    [Fact]
    public void The_first_boss_strikes_all_that_his_wave_touches()
    {
        Begin();
        CharacterTeam boss = Squad(Team.Red, Profession.Boss1, 3), near = Squad(Team.Blue, Profession.Infantry, 2, 3), far = Squad(Team.Blue, Profession.Infantry, 0.2f), own = Squad(Team.Red, Profession.Infantry, 2.5f);
        Swing(boss, null);
        host.Step(100);
        // Each soldier by himself, and the squad as such.
        Assert.Equal([200, 100, 100], Lost(near));
        // One is out of the wave's reach, 2.8 away. The other stands right in its path and is
        // spared for being on the boss's side.
        Assert.Equal([0, 0], [.. Lost(far), .. Lost(own)]);
        // The wave must not stay attached to the boss once it is over, or it would go on hitting.
        Assert.Null(First(boss).GetComponentInChildren<AttackOnCollision>());
    }

    [Fact]
    public void A_volley_hits_what_stands_in_the_row_and_each_bolt_once()
    {
        Begin();
        CharacterTeam crossbow = Squad(Team.Blue, Profession.Archer2SiegeCrossbow, 0.6f), target = Squad(Team.Red, Profession.Infantry, 3);
        host.Step(2);
        Swing(crossbow, First(target));
        // Long enough for the whole volley: 100 for the blow and 12 * 100 for the bolts make 1300.
        // A bolt that struck again on its way through would push the sum higher.
        host.Step(200);
        // The blow itself, and twelve bolts.
        Assert.Equal([1300], Lost(target));
        // The bolts are kept and only switched off, ready for the next volley.
        Assert.All(First(crossbow).GetComponent<Archer2SiegeCrossbowAttack>().arrows, bolt => Assert.False(bolt.gameObject.activeSelf));
        // In an empty row they fly past.
        target.AllCharacterDie();
        CharacterTeam other = Squad(Team.Red, Profession.Infantry, 3, y: OtherRow);
        Swing(crossbow, First(other));
        host.Step(300);
        // The blow still reaches its target in the other row, but the bolts keep to the row of the
        // crossbow, so 100 is all.
        Assert.Equal([100], Lost(other));
    }

    [Fact]
    public void A_summoner_pays_for_each_helper_who_falls_and_takes_the_last_one_along()
    {
        Begin();
        CharacterTeam squad = Squad(Team.Blue, Profession.Mage2Summoner, 1.5f);
        var attack = First(squad).GetComponent<Mage2SummonerAttack>();
        (First(squad).characterAttributes.MaxHp, First(squad).characterAttributes.CurrentHp, First(squad).characterAttributes.Defense) = (500, 500, 20);
        Until("a helper", () => attack.summoner != null);
        // Remembered so that the same kind can be called again by hand after this helper is gone.
        Profession helper = attack.summoner.profession;
        Assert.Equal((Team.Blue, 1, squad.transform.position.y), (attack.summoner.teamColor, attack.summoner.CharacterBaseList.Count, attack.summoner.transform.position.y));
        attack.summoner.AllCharacterDie();
        // The death of the helper costs the summoner 380 of his 500 at once, leaving 120.
        Assert.Equal([380], Lost(squad));
        host.Step(90);
        // No battle, no new one.
        Assert.Null(attack.summoner);

        attack.CreatSummoner(helper);
        // Kept in a variable, because attack.summoner is empty by the end.
        CharacterTeam last = attack.summoner;
        squad.AllCharacterDie();
        Assert.True(last.IsDead());
        // Time enough for a new helper to show up, which a dead summoner must not call.
        host.Step(200);
        Assert.Null(attack.summoner);
    }
}
