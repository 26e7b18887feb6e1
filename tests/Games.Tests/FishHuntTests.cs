/*
 * Checks the fish hunt in the running client, both by whole games that a HuntSwimmer or a blind
 * hand plays and by small scenes set up by hand. A scene begins with Swim, which opens a level and
 * waits until it runs; then the test sets the player's value, moves fish about, lets time pass and
 * looks at values, positions and what is still active. Meet clears the sea of the other listed
 * enemies, so that they do not disturb the sum.
 */
using RiveraDazo.ZadeDud;
using RiveraDazo.ZadeDud.EatFish;
using RiveraDazo.ZadeDud.Vorrik;

namespace Games.Tests;

/// <summary>Who eats in the right order grows large enough for the boss; who does not is eaten.</summary>
public class FishHuntTests : ClientTest
{
    const int Count = 10;

    /// <summary>
    /// These are looked up at each use and not kept, so after a level has begun anew they give the
    /// new player and the new level.
    /// </summary>
    static EatFishGameMgr referee => (EatFishGameMgr)VorqGame.GetMgr<ZadeDudGameMgr>();
    static CEatFishFish player => referee.player;
    static EatFishVorqLevel level => (EatFishVorqLevel)VorqGame.GetMgr<FishLevelMgr>().curLevel;

    void Swim(int number)
    {
        Open("fishhunt", number);
        Until("the run", () => VorqGame.Running);
        host.Step(3);
    }

    /// <summary>
    /// It goes by the value a fish has now and takes the first match; a level without such a fish
    /// makes the test fail here with an exception.
    /// </summary>
    CEatFishFish Enemy(int value) => level.listEnemy.First(fish => fish.fishValue == value);

    /// <summary>Alone in the sea but for these, and side by side.</summary>
    void Meet(CEatFishFish one, CEatFishFish other, float apart)
    {
        // The two themselves are not switched on here. Whoever wants a third fish, or one that an
        // earlier call has put out, must activate it afterwards.
        foreach (CEatFishFish fish in level.listEnemy)
            if (fish != one && fish != other) fish.gameObject.SetActive(false);
        other.transform.position = one.transform.position + Vector3.right * apart;
    }

    [Theory, MemberData(nameof(Levels), Count)]
    public void A_player_with_a_shaky_hand_wins(int level) =>
        Assert.True(Play("fishhunt", level, new HuntSwimmer().Touch, record: level == 1 ? "fishhunt-win" : null), "he has " + VorqGame.Instance.reached + " of " + VorqGame.Instance.goal);

    /// <summary>In the first level the lesson waits for three taps.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(6)]
    [InlineData(10)]
    public void Neither_idle_hands_nor_blind_taps_win(int level)
    {
        var hand = new HuntSwimmer();
        // In level 1 the capable hand plays the first 60 frames and then until the lesson is over,
        // since the idle or blind hand would not get through it. The referee is not asked during
        // those 60 frames.
        Fingers Taught(int frame, Fingers then) => level == 1 && (frame < 60 || referee.isInTut) ? hand.Touch(frame) : then;
        Assert.False(Play("fishhunt", level, frame => Taught(frame, null), record: level == 1 ? "fishhunt-loss" : null));
        // The blind hand taps one fixed spot, down for 3 frames out of every 30.
        Assert.False(Play("fishhunt", level, frame => Taught(frame, frame % 30 < 3 ? new Vector2(1000, 960) : null)));
        if (level > 1) Assert.False(Play("fishhunt", level, new HuntSwimmer(isGreedy: true).Touch));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void The_boss_eats_a_player_who_is_not_stronger(int more, bool isWon)
    {
        Swim(3);
        player.UpdateFishValue(referee.boss.fishValue);
        host.StepSeconds(6);
        // The value is set again from what the boss is worth now. With 0 more they are equal and
        // the boss wins the tie; 1 more is enough to beat him.
        player.UpdateFishValue(referee.boss.fishValue + more);
        player.transform.position = referee.boss.transform.position + new Vector3(-6.5f, 5, 0);
        for (int i = 0; i < 1200 && told.Count == 0; i++) host.Step();
        Assert.Equal([isWon ? "True 51" : "False 51"], told);
    }

    /// <summary>A growing player draws him in before the duel; that decides the level, too.</summary>
    [Fact]
    public void A_boss_who_is_swallowed_without_a_duel_is_a_win()
    {
        Swim(2);
        player.transform.position = referee.boss.transform.position + new Vector3(-8, 0, 0);
        player.UpdateFishValue(400);
        for (int i = 0; i < 1200 && told.Count == 0; i++) host.Step();
        Assert.Equal(["True 51"], told);
    }

    [Theory]
    [InlineData(2, 1, 3)]
    [InlineData(3, 3, 3)]
    [InlineData(2, 3, 0)]
    public void The_larger_one_eats_and_equals_pass(int own, int other, int left)
    {
        Swim(2);
        player.UpdateFishValue(own);
        Meet(player, Enemy(other), 3);
        host.StepSeconds(3);
        // An eaten player is inactive and counts as 0. So 2 meeting 1 gives 3, 3 meeting 3 stays 3
        // because neither eats, and 2 meeting 3 leaves 0.
        Assert.Equal(left, player.gameObject.activeInHierarchy ? player.fishValue : 0);
    }

    /// <summary>Little fish count half a second later, so the gate does not multiply them; the other gate bursts.</summary>
    [Fact]
    public void Numbers_count_in_the_order_in_which_they_are_swallowed()
    {
        Swim(4);
        CEatFishGrade[] items = level.GetComponentsInChildren<CEatFishGrade>();
        CEatFishGrade fry = items.First(item => item.gradeType == EGradeType.LittleFish), times = items.First(item => item.gradeType == EGradeType.GradeChen);
        // The parent is fetched before the gate is eaten, while the gate still hangs below it.
        CGates gates = times.GetComponentInParent<CGates>();
        // This leaves one enemy, 40 away, so that nothing but the two items changes the number.
        Meet(player, Enemy(30), 40);
        player.EatGrade(fry);
        host.StepSeconds(0.2f);
        player.EatGrade(times);
        // The gate has counted and the little fish, though swallowed first, has not. Its 1 is
        // added afterwards, which makes 5; had it come before the gate, it would have been
        // multiplied as well.
        Assert.Equal(4, player.fishValue);
        host.StepSeconds(0.5f);
        Assert.Equal(5, player.fishValue);
        // Unity's own comparison treats a destroyed object as null, while Assert.Null would look
        // at the bare reference.
        Assert.True(gates == null);
    }

    [Fact]
    public void A_magnet_pulls_in_the_smaller_ones_and_a_large_gain_climbs_several_stages()
    {
        Swim(7);
        CEatFishFish small = Enemy(6), large = Enemy(60);
        Meet(player, small, 5);
        // Meet has just switched it off, and it must be there to show that the magnet leaves it
        // alone.
        large.gameObject.SetActive(true);
        large.transform.position = player.transform.position + new Vector3(0, 6, 0);
        player.UpdateFishValue(50);
        host.StepSeconds(4);
        Assert.Equal(1006, player.CurFishLevel.id);
        player.UseSkill(level.GetComponentInChildren<CMagnet>());
        host.StepSeconds(1.2f);
        // 50 and the small one's 6 make 56; the large one, worth 60, is still in the sea.
        Assert.Equal((56, false, true), (player.fishValue, small.gameObject.activeInHierarchy, large.gameObject.activeInHierarchy));
    }

    [Theory]
    [InlineData(2, true)]
    [InlineData(10, false)]
    public void A_hunter_dashes_at_a_smaller_player_once(int value, bool isHunted)
    {
        Swim(3);
        CEatFishFish hunter = Enemy(10);
        // The hunter is worth 10, so a player of 2 is prey and a player of 10, being equal, is
        // not.
        player.UpdateFishValue(value);
        Meet(player, hunter, 5.5f);
        hunter.transform.position += Vector3.up * 2;
        host.Step(5);
        CEatFishAI ai = hunter.GetComponent<CEatFishAI>();
        Assert.Equal((isHunted, isHunted), (ai.isColdTime, ai.gantanhao.gameObject.activeInHierarchy));
        Vector3 before = hunter.transform.position;
        // The player is taken out of the way, and the hunter's own path from here on tells whether
        // it dashed: more than 4.5 if it did.
        player.transform.position += Vector3.down * 9;
        host.StepSeconds(3.2f);
        Assert.Equal(isHunted, Vector3.Distance(before, hunter.transform.position) > 4.5f);
    }

    [Fact]
    public void The_lesson_takes_taps_on_its_fish_alone()
    {
        Swim(1);
        Vector3 fish = level.listEnemy[1].transform.position, before = player.transform.position;
        Vector2 OnScreen(Vector3 place) => VorqGame.GetMgr<CameraMgr>().mainCam.WorldToScreenPoint(place);
        // Three units above the fish is a miss, and the player may not move at all. The later tap,
        // 0.9 beside its middle, is near enough: he eats, going from 2 to 3, and the lesson moves
        // on to its second step.
        Tap(OnScreen(fish + new Vector3(0, 3, 0)));
        host.Step(20);
        Assert.Equal(before, player.transform.position);
        Tap(OnScreen(fish + new Vector3(0.9f, 0, 0)));
        host.StepSeconds(1);
        Assert.Equal((3, 2), (player.fishValue, referee.currentTutIndex));
    }

    [Fact]
    public void A_tap_during_a_bite_waits_for_its_end()
    {
        Swim(2);
        Meet(player, Enemy(1), 4);
        Until("the bite", () => player.isEating);
        Vector3 place = player.transform.position;
        Tap(VorqGame.GetMgr<CameraMgr>().mainCam.WorldToScreenPoint(place + new Vector3(2, 6, 0)));
        Assert.True(player.isEating);
        // Right after the tap his goal is still at the old height. That he is 4 to 6 higher in the
        // end shows that the tap, 6 above him, was kept and not lost.
        Assert.Equal(place.y, player.destination.y);
        host.StepSeconds(1.5f);
        Assert.Equal(3, player.fishValue);
        Assert.InRange(player.transform.position.y - place.y, 4, 6);
    }

    /// <summary>Also when the bite has carried him past it, and when it is tapped once more then.</summary>
    [Theory]
    [InlineData(8, 0, 3.5f, 0, false)]
    [InlineData(0.7f, 7.7f, 2.3f, 3.1f, false)]
    [InlineData(0.7f, 7.7f, 2.3f, 3.1f, true)]
    public void He_goes_on_to_the_fish_that_was_tapped_after_another_one_got_in_his_way(float x, float y, float otherX, float otherY, bool isTappedAgain)
    {
        Swim(2);
        CEatFishFish wanted = Enemy(3), other = Enemy(1);
        // With 5 he can eat both, whichever comes first, and 5 + 1 + 3 gives the 9 that is
        // expected below.
        player.UpdateFishValue(5);
        Meet(player, wanted, 8);
        other.gameObject.SetActive(true);
        wanted.transform.position = player.transform.position + new Vector3(x, y, 0);
        other.transform.position = player.transform.position + new Vector3(otherX, otherY, 0);
        void TapWanted() => Tap(VorqGame.GetMgr<CameraMgr>().mainCam.WorldToScreenPoint(wanted.transform.position));
        TapWanted();
        if (isTappedAgain)
        {
            Until("the bite", () => player.isEating);
            // The end of the bite is not enough: he must be on his way again, so that the second
            // tap meets him while he is already swimming to a point.
            Until("its end", () => !player.isEating && player.isPointMove);
            TapWanted();
        }
        host.StepSeconds(2);
        Assert.Equal((9, false), (player.fishValue, wanted.gameObject.activeInHierarchy));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(8)]
    public void Player_and_boss_are_both_in_the_picture_when_they_meet(int number)
    {
        Swim(number);
        Camera eye = VorqGame.GetMgr<CameraMgr>().mainCam;
        // Level 1 opens with its lesson, and both the player and the referee hold a flag for it.
        player.isInTut = referee.isInTut = false;
        player.transform.position = referee.boss.transform.position + new Vector3(-8, 4, 0);
        host.StepSeconds(0.9f);
        Until("the duel", () => referee.isEnterBoss);
        for (int i = 0; i < 180; i++)
        {
            host.Step();
            // The picture runs from 0 to 1 across, so both must stay at least a tenth of its width
            // away from either side in all 180 frames.
            foreach (CEatFishFish fish in new[] { player, referee.boss }) Assert.InRange(eye.WorldToViewportPoint(fish.transform.position).x, 0.1f, 0.9f);
        }
    }

    [Fact]
    public void A_hand_shows_the_way_out_of_an_empty_sea()
    {
        Swim(2);
        // Without an argument the search passes over inactive objects, so a hint that exists but
        // is switched off does not count as shown.
        bool IsShown() => VorqGame.GetMgr<UIMgr>().screenCanvas.GetComponentsInChildren<ClipPlayer>().Any(hint => hint.name.StartsWith("Hint", StringComparison.Ordinal));
        foreach (CEatFishFish fish in level.listEnemy) fish.gameObject.SetActive(false);
        // An empty sea alone brings no hint: at equal value he could not beat the boss, and even
        // three seconds change nothing. With 1 more it is still absent after half a second and
        // there after one and a half.
        player.UpdateFishValue(referee.boss.fishValue);
        host.StepSeconds(3);
        Assert.False(IsShown());
        player.UpdateFishValue(referee.boss.fishValue + 1);
        host.StepSeconds(0.5f);
        Assert.False(IsShown());
        host.StepSeconds(1);
        Assert.True(IsShown());
        Tap(new Vector2(Screen.width - 50, Screen.height / 2f));
        Assert.False(IsShown());
    }

    /// <summary>The scripts may also begin a level anew without making the game anew.</summary>
    [Fact]
    public void A_level_begins_anew_in_place()
    {
        Swim(1);
        CEatFishFish before = player;
        player.UpdateFishValue(50);
        host.StepSeconds(2);
        ProgressMgr flow = VorqGame.GetMgr<ProgressMgr>();
        flow.ResetLua();
        // The state could still be that of the old run, so a different player is asked for as
        // well.
        Until("the new run", () => flow.state == "running" && player != before);
        host.Step(3);
        Assert.Equal((2, true, 1), (player.fishValue, referee.isInTut, referee.currentTutIndex));
        // Inactive followers are counted too, so one left over from the first run would show up
        // here.
        Assert.Equal(level.listEnemy.Count + 2, VorqGame.GetMgr<UIMgr>().gameCanvas.GetComponentsInChildren<BubbleFightFollow>(true).Length);
    }
}
