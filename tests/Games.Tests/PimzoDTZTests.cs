/*
 * Defends the wall with a simulated player and tries single rules of the game on monsters set out
 * by hand. Whole levels are played by WallDefender, whose switches turn off one kind of move after
 * another to show that a level needs them together. The other tests call Begin, which waits for
 * the first frame of play, then put monsters down with Place and step the host until the effect
 * must show. They share the singletons of the opened game and the saved values in GlobalValue.
 */
using vuskPimzoDTZEnter;

namespace Games.Tests;

/// <summary>The wall that monsters march on.</summary>
public class PimzoDTZTests : ClientTest
{
    const string Game = "pimzodtz";

    /// <summary>
    /// Each of the 12 levels has to be won within 300 seconds by a player who uses everything.
    /// </summary>
    [Theory, MemberData(nameof(Levels), 12)]
    public void Who_hires_aims_and_throws_wins(int level) => Assert.True(Play(Game, level, new WallDefender(hand, host).Move, level == 2 ? "pimzodtz-win" : null, seconds: 300));

    /// <summary>
    /// The counterpart of the test above: the same levels, with moves left out. A loss and an
    /// undecided game both pass, since only true is a win.
    /// </summary>
    [Theory, MemberData(nameof(Levels), 12)]
    public void Neither_idle_hands_nor_one_kind_of_move_win(int level)
    {
        Assert.NotEqual(true, Play(Game, level, _ => null, level == 2 ? "pimzodtz-loss" : null, seconds: 200));
        // Throws at one fixed height, over and over, once low and once high.
        foreach (float height in (float[])[-2, 3.5f]) Assert.NotEqual(true, Play(Game, level, () => new WallDefender(hand, host).Throw(height), seconds: 200));
        // The crossbow alone is too little, however well it is aimed, and so are archers alone.
        Assert.NotEqual(true, Play(Game, level, new WallDefender(hand, host) { hires = false, throws = false, boosts = false }.Move, seconds: 200));
        // The first level makes everybody throw and aim as well.
        if (level > 1) Assert.NotEqual(true, Play(Game, level, new WallDefender(hand, host) { aims = false, throws = false, boosts = false }.Move, seconds: 200));
        // Late ones ask for aim: there everything together is too little, too, where each round is like the last.
        foreach ((float fire, float blast) in level > 5 ? [(4.7f, 6f), (4.7f, 1f), (3f, -2f)] : Array.Empty<(float, float)>())
            Assert.NotEqual(true, Play(Game, level, () => new WallDefender(hand, host).Round(fire, blast), seconds: 200));
    }

    /// <summary>Stands somewhere in the field and does not walk.</summary>
    static Enemy Place(string kind, Vector3 at)
    {
        // Made from the game's own prefab, so health and effects are the real ones. With no speed
        // he stays where a test has put him; one who should walk gets his speed back afterwards.
        Enemy one = PimzoDTZEnter.Make(Resource("enemies/" + kind), at).GetComponent<Enemy>();
        one.walkSpeed = 0;
        return one;
    }

    /// <summary>
    /// The asset comes through a callback but is returned right away, so this works only as long as
    /// the loader calls back before it returns; otherwise the result is null.
    /// </summary>
    static GameObject Resource(string name)
    {
        GameObject found = null;
        PimzoDTZEnter.Instance.loader("riveradazo/pimzodtz/" + name + ".prefab", asset => found = (GameObject)asset);
        return found;
    }

    /// <summary>The crossbow shoots only where it is told.</summary>
    void Begin(int level)
    {
        Open(Game, level);
        CrossbowController.Instance.checkRadius = 0;
        // Monsters and touches are tried only from here on, since opening a level does not mean
        // that play has begun.
        Until("the first frame of play", () => GameManager.isPlaying, frames: 90);
    }

    [Fact]
    public void A_hint_holds_the_time_through_a_pause()
    {
        Begin(1);
        // The lesson stops the clock by itself, without a pause.
        Until("the lesson of throwing", () => Clock.timeScale == 0, frames: 700);
        Assert.True(Tutorial.Instance.tutContainer.activeSelf);
        PimzoDTZEnter.Instance.Pause();
        host.Step(30);
        PimzoDTZEnter.Instance.Resume();
        host.Step(30);
        // Resume must bring back the time scale from before the pause, here 0; setting it to 1
        // would let monsters walk on behind the hint.
        Assert.Equal(0, Clock.timeScale);
        // Doing what the lesson asks for is what sets the clock going again.
        new WallDefender(hand, host).Throw(3);
        host.Step(2);
        Assert.Equal(1, Clock.timeScale);
        Assert.Equal(75, FuelBarController.Instance.currentFuel, tolerance: 4f);
    }

    [Fact]
    public void The_row_of_boosts_does_not_stay_open_after_a_pause()
    {
        Begin(6);
        Transform row = BoostItemUI.Instance.boostItemAnim.transform.GetChild(0);
        BoostItemUI.Instance.BoostItem();
        // Waits until the row is fully open, so that the pause meets an open row and not one on
        // its way.
        Until("the row", () => row.localScale.x == 1, frames: 20);
        PimzoDTZEnter.Instance.Pause();
        PimzoDTZEnter.Instance.Resume();
        host.Step(2);
        Assert.Equal(0, row.localScale.x);
    }

    [Fact]
    public void Words_that_are_said_again_do_not_lie_over_each_other()
    {
        Begin(1);
        // Without coins each touch is turned down, and the refusal is what puts up the words.
        GlobalValue.SavedCoins = 0;
        for (int i = 0; i < 3; i++) FindObject<AddAndUpgradePlayer>().TouchEvent();
        // Three refusals in one frame may leave only one such text.
        Assert.Single(FindObjects<FloatingText>(), said => said.floatingText.text == PimzoDTZEnter.Instance.poorText);
    }

    [Fact]
    public void The_lesson_of_throwing_can_be_closed_once_it_was_shown()
    {
        Begin(1);
        Tutorial lesson = Tutorial.Instance;
        Until("the lesson of throwing", () => lesson.tutContainer.activeSelf, frames: 700);
        // The lesson can be passed over only after a while, so the button must be missing at
        // first.
        Assert.False(lesson.closeBtn.activeSelf);
        Until("the button that closes it", () => lesson.closeBtn.activeSelf, frames: 200);
        hand.Tap(lesson.closeBtn.transform.position, after: 3);
        // Closing takes away the lesson and its button and lets time run, as a throw would have
        // done.
        Assert.Equal((false, false, 1f), (lesson.tutContainer.activeSelf, lesson.closeBtn.activeSelf, Clock.timeScale));
    }

    [Fact]
    public void The_guide_to_a_goblin_ends_once_he_is_aimed_at()
    {
        Begin(2);
        // The target is set by hand, because Begin has taken away the crossbow's own search.
        CrossbowController.Instance.target = Place("grunt", new Vector3(0, 2, 0)).gameObject;
        MenuManager menu = MenuManager.Instance;
        menu.ShowWeaponTargetingGuild(true);
        Assert.True(menu.isGuideIng);
        // The touch is 50 pixels off on purpose: near the goblin is good enough.
        hand.Tap(menu.guildPos + new Vector2(50, 0), after: 3);
        Assert.Equal((true, false), (CrossbowShootPointBtn.Instance.isWorking, menu.isGuideIng));
    }

    [Fact]
    public void A_pause_takes_no_touches_and_gives_the_music_back()
    {
        Open(Game, 4);
        host.Step(10);
        // The manager has one source that loops, the music; the other is for single sounds.
        SoundSource music = FindObject<SoundManager>().GetComponents<SoundSource>().Single(s => s.loop);
        PimzoDTZEnter.Instance.Pause();
        Assert.True(music.mute);
        PimzoDTZEnter.Instance.Resume();
        Assert.False(music.mute);

        Until("the first frame of play", () => GameManager.isPlaying, frames: 90);
        Vector2 place = Camera.main.WorldToScreenPoint(FindObject<AddAndUpgradePlayer>().transform.position);
        PimzoDTZEnter.Instance.Pause();
        hand.Tap(place, after: 5);
        // The touch during the pause must buy nothing. The same touch after it costs 20, and 45
        // becomes 25.
        Assert.Equal(45, GlobalValue.SavedCoins);
        PimzoDTZEnter.Instance.Resume();
        hand.Tap(place, after: 5);
        Assert.Equal(25, GlobalValue.SavedCoins);
    }

    [Fact]
    public void The_aim_goes_with_whom_was_touched_until_he_falls()
    {
        Begin(4);
        Enemy walker = Place("runner", new Vector3(2, 6, 0));
        // He has to walk here, or an aim that stays put would pass as well.
        walker.walkSpeed = 2;
        host.Step(2);
        hand.Tap(Camera.main.WorldToScreenPoint(walker.transform.position), after: 40);
        CrossbowShootPointBtn aim = CrossbowShootPointBtn.Instance;
        Assert.InRange(Vector2.Distance(aim.forcePoint, walker.transform.position), 0, 0.1f);
        // He started at 6, so he has come down at least half a unit and the aim has gone with him.
        Assert.InRange(walker.transform.position.y, 4, 5.5f);
        walker.Die();
        host.Step(2);
        // With his fall the aim must end, and not hold on to the place where he died.
        Assert.False(aim.isWorking);
        // Where nobody stands, one arrow is enough.
        hand.Tap(Camera.main.WorldToScreenPoint(new Vector3(-4, 3, 0)));
        Assert.Equal(-4, aim.forcePoint.x, tolerance: 0.1f);
        // The time of the last shot is kept before waiting, so that only a new arrow ends the
        // wait.
        float last = CrossbowController.Instance.lastShootTime;
        Until("the arrow", () => CrossbowController.Instance.lastShootTime > last, frames: 62);
        host.Step(2);
        Assert.False(aim.isWorking);
    }

    [Fact]
    public void Frost_poison_and_lightning_replace_each_other_and_end()
    {
        Begin(4);
        Enemy giant = Place("giant", new Vector3(0, 3, 0)), grunt = Place("grunt", new Vector3(5, 3, 0));
        host.Step(2);
        // The hit itself takes 1 of its 1.9, as the fraction is dropped. The kind of effect is
        // forced, while the times for frost and poison are the same in each call.
        void Hit(WEAPON_EFFECT effect) => giant.TakeDamage(1.9f, Vector2.zero, Vector2.zero, null, weaponEffect: new WeaponEffect { freezeTime = 2, poisonTime = 3.9f, poisonDamagePerSec = 10 }, forceEffect: effect);
        bool[] Looks() => [giant.freezeFX.activeSelf, giant.poisonFX.activeSelf, giant.lightningFX.activeSelf];

        Hit(WEAPON_EFFECT.LIGHTING);
        Hit(WEAPON_EFFECT.FREEZE);
        // Frost does not take hold on someone struck by lightning just before.
        Assert.Equal([false, false, true], Looks());
        Hit(WEAPON_EFFECT.POISON);
        // Poison does replace the lightning, and slows him to 0.3 of his speed. Three hits have
        // cost 3 by now.
        Assert.Equal((ENEMYEFFECT.POISON, 0.3f, giant.health - 3), (giant.enemyEffect, giant.multipleSpeed, giant.currentHealth));
        Hit(WEAPON_EFFECT.FREEZE);
        // The clock of the lightning must not thaw the frost.
        host.Step(100);
        // Frost and poison show together, 100 frames after the last hit.
        Assert.Equal([true, true, false], Looks());
        host.Step(140);
        Assert.Equal([false, false, false], Looks());
        Assert.Equal((ENEMYEFFECT.NONE, 1f), (giant.enemyEffect, giant.multipleSpeed));
        // Four hits took 1 each. The 3.9 seconds of poison count as three bites of 8 or 9, so 28
        // to 31 are gone in the end.
        Assert.InRange(giant.health - giant.currentHealth, 4 + 3 * 8, 4 + 3 * 9);

        // Poison must be able to kill, not just to weaken.
        grunt.Poison(100, 5, null);
        Until("its end by poison", () => grunt.enemyState == ENEMYSTATE.DEATH, frames: 62);
        Until("its going", () => !grunt.gameObject.activeSelf, frames: 200);
    }

    [Fact]
    public void A_shot_from_the_pool_hits_only_what_lies_on_its_own_way()
    {
        Begin(4);
        GameObject arrow = Resource("shots/arrow");
        var owner = new GameObject("owner");
        // One stands behind the place of the shot, between it and where the pool's arrows rest;
        // two stand close together before it.
        Enemy passed = Place("grunt", new Vector3(0, 5, 0)), first = Place("grunt", new Vector3(4, 5, 0)), second = Place("grunt", new Vector3(4.2f, 5, 0));
        host.Step(2);
        // Once through the whole pool, so that all of them rest on the left.
        for (int i = 0; i < 16; i++) SpawnSystemHelper.GetNextObject(arrow, new Vector3(-5, 5, 0), true).SetActive(false);
        // Starts at 2 and flies right, while the arrow lay at -5 before. If the way from there
        // were swept too, the one at 0 would be hit.
        Projectile.Fire(arrow.GetComponent<Projectile>(), new Vector3(2, 5, 0), owner, Vector2.right, 35, 7.9f);
        host.Step(10);
        // Damage of 7.9 counts as 7, so 60 falls to 53 for both in front, and the one behind keeps
        // his 60.
        Assert.Equal([60, 53, 53], new[] { passed, first, second }.Select(e => e.currentHealth));
    }

    [Fact]
    public void Fire_burns_seven_times_and_takes_shields()
    {
        Begin(4);
        Enemy giant = Place("giant", new Vector3(-3, 3, 0)), bearer = Place("bearer", new Vector3(3, 3, 0));
        (giant.health, bearer.health) = (5000, 5000);
        host.Step(2);
        Shield shield = bearer.GetComponentInChildren<Shield>();
        // A blow of 500 leaves the shield standing, so its loss below is the fire's work and not a
        // matter of strength.
        shield.TakeDamage(500, Vector2.zero, Vector2.zero, null);
        Assert.True(shield.gameObject.activeSelf);
        FlameFireZone fire = PimzoDTZEnter.Make(Resource("shots/fire"), new Vector3(0, 2.6f, 0)).GetComponent<FlameFireZone>();
        fire.Init(6, 10.9f);
        // The fire puts itself out, and the damage is added up only after that.
        Until("the last flame", () => !fire.gameObject.activeSelf, frames: 440);
        Assert.False(shield.gameObject.activeSelf);
        // Seven burns of 10.9 take 10 each, so 70 are gone; the great health set above keeps both
        // alive to the end.
        Assert.Equal(5000 - 7 * 10, giant.currentHealth);
    }

    [Fact]
    public void Powder_takes_along_who_stands_near_and_the_wall_only_there()
    {
        Begin(4);
        TheFortrest wall = FindObject<TheFortrest>();
        // More than there are charges in the pool: each goes off where its carrier falls, not where it lay before.
        foreach (float y in (float[])[5, 1, 5, 1, 5, 1, 5])
        {
            // One stands 2 units from the carrier and one 7, inside and outside the blast. The
            // height changes from round to round, so a charge that went off at its old place would
            // miss.
            Enemy carrier = Place("carrier", new Vector3(-3, y, 0)), near = Place("giant", new Vector3(-1, y, 0)), far = Place("giant", new Vector3(4, y, 0));
            host.Step(2);
            // Damage of just his health makes him fall, and his fall sets off the powder.
            carrier.TakeDamage(carrier.health, Vector2.zero, Vector2.zero, null);
            host.Step(3);
            Assert.False(carrier.gameObject.activeSelf);
            Assert.InRange(near.health - near.currentHealth, 65, 130);
            Assert.Equal(far.health, far.currentHealth);
            // Both are put away, or those of earlier rounds would stand in the blast of later
            // ones.
            near.gameObject.SetActive(false);
            far.gameObject.SetActive(false);
        }
        // Seven charges out in the field have not touched the wall; the last one, at -4.5, stands
        // near enough.
        Assert.Equal(300, wall.currentHealth);
        Enemy last = Place("carrier", new Vector3(-3, -4.5f, 0));
        host.Step(2);
        last.TakeDamage(last.health, Vector2.zero, Vector2.zero, null);
        host.Step(3);
        Assert.InRange(300 - wall.currentHealth, 65, 130);
    }

    [Fact]
    public void A_level_ends_once_and_keeps_what_was_reached()
    {
        Begin(4);
        GameManager game = GameManager.Instance;
        TheFortrest wall = FindObject<TheFortrest>();
        // A loss of 60 out of 300 is what makes it two stars below.
        wall.TakeDamage(60, Vector2.zero, Vector2.zero, null);
        game.Victory();
        // The second call must change nothing: one result is told, and the level is kept once.
        game.Victory();
        host.Step(150);
        Assert.Equal(["True 0"], told);
        Assert.Equal((4, 2), (GlobalValue.LevelPass, GlobalValue.LevelStar(4)));

        Begin(2);
        // The coins are those that level 2 starts with, whatever the level before has left.
        Assert.Equal(40, GlobalValue.SavedCoins);
        Until("the first monster", () => LevelEnemyManager.Instance.fighting.Any(), frames: 90);
        // One who came with the level shows whether monsters stop walking; the other is set to
        // growl about every tenth of a second, so that sound is playing when the wall falls.
        Enemy walker = LevelEnemyManager.Instance.fighting.First(), growler = Place("grunt", new Vector3(0, 8, 0));
        (growler.soundAggressiveDelayMin, growler.soundAggressiveDelayMax, growler.chanceToPlayAggressive) = (0.1f, 0.1f, 1);
        host.Step(30);
        SoundSource sounds = FindObject<SoundManager>().GetComponents<SoundSource>().Single(s => !s.loop);
        Assert.True(sounds.isPlaying);
        FindObject<TheFortrest>().TakeDamage(300, Vector2.zero, Vector2.zero, null);
        // The wall's fall has ended the level already, so this second ending must not be told
        // either.
        GameManager.Instance.GameOver();
        host.Step(60);
        Vector3 dancing = walker.transform.position;
        host.Step(20);
        // After the loss monsters may move their limbs, but not their place.
        Assert.Equal(dancing, walker.transform.position);
        // The wall's fall is the last that is heard for a while.
        Assert.False(sounds.isPlaying);
        // Time stands in a pause, and the result waits for it.
        PimzoDTZEnter.Instance.Pause();
        host.Step(200);
        // The result is still due here: 80 frames since the fall were not enough, and 200 in the
        // pause must not count.
        Assert.Empty(told);
        PimzoDTZEnter.Instance.Resume();
        host.Step(90);
        Assert.Equal(["False 0"], told);
        // Losing level 2 must not take back the 4 that was reached before.
        Assert.Equal(4, GlobalValue.LevelPass);
    }
}
