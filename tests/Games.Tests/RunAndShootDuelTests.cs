/*
 * Lets the runner fight monsters with the delay of a human player and compares tapping alone with
 * stepping back in time. IsThreatened reads from each kind of monster whether its blow is on the
 * way, and Fight acts on that a quarter of a second later. Other tests set up single moments: a
 * pause during a warning, a death during a dash, and the lessons that stop the clock. Monsters are
 * put at distances from z, where the hero is at that moment.
 */
using RunAndShootEnter;
using static RunAndShootEnter.PlayerController;

namespace Games.Tests;

/// <summary>Fights of the runner as players fight them: who only taps is struck down, who steps back in time is not.</summary>
public class RunAndShootDuelTests() : RunnerTest(level: 3)
{
    static readonly Vector2 middle = new(540, 900);

    /// <summary>Frames that a player needs to answer what he sees.</summary>
    const int Answer = 15;

    /// <returns>The blow will come down where the hero is.</returns>
    internal static bool IsThreatened(Monster monster) => monster switch
    {
        MonsterSoldier soldier => soldier.anim.IsPlaying("Attack") && soldier.anim.GetTime("Attack") < 0.9f,
        MonsterElite elite => elite.isAttacking,
        // Before it is thrown the mark goes with him.
        MonsterArcher archer => !archer.isAttack && IsNear(archer.warningCircle, archer),
        MonsterArcherAugment archer => !archer.isAttack && archer.warningCircle.Any(mark => IsNear(mark, archer)),
        MonsterBoss boss => boss.isAttacking && (IsLong(boss) ? boss.areaTrans.forward.z < -0.8f : boss.transform.position.z - z < 8),
        _ => false,
    };

    /// <returns>No step back leaves this fan: the floor has to turn.</returns>
    static bool IsLong(MonsterBoss boss) => boss.attaclInfos[boss.attackId].rayCastRadius > 13;

    /// <summary>
    /// A mark that is not shown threatens nobody; otherwise its distance along the track counts.
    /// </summary>
    static bool IsNear(GameObject mark, MonsterThrower thrower) => mark.activeSelf && Math.Abs(mark.transform.position.z - z) < thrower.hintLength;

    /// <returns>All are dead; not so if he is.</returns>
    bool Fight(Monster[] monsters, bool stepsBack)
    {
        // Delays what he sees: from the 16th frame on, each turn takes out what was seen 15 frames
        // before. Until then he sees no threat.
        var seen = new Queue<bool>();
        for (int frame = 0, rest = 0, side = 1; frame < 60 * 90; frame++)
        {
            Monster[] living = monsters.Where(m => m != null && !m.isDie).ToArray();
            // Asked before the state of the game, so a fight in which the last monster falls
            // counts as won even if the game stops in the same frame.
            if (living.Length == 0) return true;
            if (!GameMgr.Instance.isPlaying) return false;
            // Those who throw count at any distance, the others only within 12.
            seen.Enqueue(living.Any(m => (m is MonsterThrower || m.transform.position.z - z < 12) && IsThreatened(m)));
            bool isThreatened = seen.Count > Answer && seen.Dequeue();
            if (--rest > 0) host.Step();
            else if (stepsBack && isThreatened)
            {
                // Against the long fan he drags sideways to turn the floor, first to the left and
                // then to the other side each time. Otherwise he steps back.
                Vector2 way = living[0] is MonsterBoss boss && IsLong(boss) ? Vector2.right * (side = -side) : Vector2.down;
                Drag(middle, middle + way * 120, frames: 3);
                rest = 45;
            }
            else
            {
                Tap(middle);
                // Counted down before it is tested, so 6 means five frames of waiting between
                // taps.
                rest = 6;
            }
        }
        // A fight without an end is neither won nor lost, so it must not pass as either.
        throw new TimeoutException("the fight has no end: " + string.Join(", ", monsters.Select(m => m == null ? "gone" : m.name + " " + m.hp)) + ", he has " + hero.curHp);
    }

    [Theory]
    [InlineData("soldier", "soldier")]
    [InlineData("elite", "elite")]
    [InlineData("archer", "soldier")]
    [InlineData("bombardier", "elite")]
    public void Tapping_alone_loses_and_stepping_back_wins(string first, string second)
    {
        // Evaluated at each call, so the second pair stands ahead of where the first fight ended.
        Monster[] Line() => [Put("monsters/" + first, z + 60).GetComponent<Monster>(), Put("monsters/" + second, z + 140).GetComponent<Monster>()];
        Assert.True(Fight(Line(), stepsBack: true));
        Assert.InRange(hero.curHp, 1, hero.totalHp);
        // Full health again, so that the second fight is lost by its own blows. The lost fight
        // comes last, because it ends the game.
        hero.curHp = hero.totalHp;
        Assert.False(Fight(Line(), stepsBack: false));
    }

    [Theory, InlineData("soldier"), InlineData("elite"), InlineData("archer")]
    public void Who_waits_before_a_monster_is_struck_by_it_and_a_pause_is_no_shield(string kind)
    {
        Monster monster = Put("monsters/" + kind, z + 40).GetComponent<Monster>();
        Until("he stands", () => hero.forwardMode == ForwardMode.Idle);
        Until("the warning", () => IsThreatened(monster));
        PlayWindow.Instance.Btn_OnPauseClick();
        // Four seconds of pause are longer than the 125 frames allowed for the blow, so a clock
        // that ran on would show.
        host.Step(240);
        Assert.Equal((hero.totalHp, true), (hero.curHp, IsThreatened(monster)));
        PlayWindow.Instance.Btn_OnContinueClick();
        Until("the blow", () => hero.curHp < hero.totalHp, frames: 125);
        int left = hero.curHp;
        host.Step(100);
        // One warning brings one blow: 100 frames later nothing more is lost.
        Assert.Equal(left, hero.curHp);
    }

    [Fact]
    public void A_monster_that_dies_while_he_dashes_leaves_him_free()
    {
        Monster soldier = Put("monsters/soldier", z + 30).GetComponent<Monster>();
        Tap(middle, after: 10);
        Assert.Equal(ForwardMode.AttackSprint, hero.forwardMode);
        // Takes all his health in the middle of the dash, which has then lost its target; the hero
        // must go back to running.
        soldier.CutHp(soldier.hp, null, null);
        host.Step(40);
        Assert.Equal(ForwardMode.Run, hero.forwardMode);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void In_the_arena_wins_who_steps_back_and_turns_the_floor(bool stepsBack)
    {
        MonsterBoss boss = Put("monsters/arena", z + 50).GetComponentInChildren<MonsterBoss>();
        Until("the boss is awake", () => boss.isStartAttack);
        Assert.Equal(stepsBack, Fight([boss], stepsBack));
        // A won arena sets both flags, a lost one neither.
        Assert.Equal((stepsBack, stepsBack), (RunAndShootEnter.RunAndShootEnter.Instance.isWon, SceneControl.Instance.GetIsFirstPass));
        if (!stepsBack) return;
        // The card covers the lowest fifth of the picture, and the tip lies above it.
        Until("the result", () => FindObject<ResultDlg>() != null);
        Assert.True(Camera.main.WorldToViewportPoint(hero.mTrans.position).y > 0.25f);
    }

    [Theory, InlineData(11), InlineData(15)]
    public void Each_arena_teaches_to_turn_its_floor_at_the_first_blow_that_no_step_back_leaves(int level)
    {
        MonsterBoss boss = Put("monsters/arena", z + 50).GetComponentInChildren<MonsterBoss>();
        Launch.Instance.index = level;
        var lessons = (FirstMoves)FindObject(typeof(FirstMoves), inactiveToo: true);
        lessons.enabled = true;
        // The lesson stops the clock at the moment of the blow, which must be one with a long fan.
        Until("the hint", () => Clock.timeScale == 0);
        Assert.True(boss.isAttacking && boss.isFanLong);
        int hp = hero.curHp;
        Drag(middle, middle + Vector2.right * 120, frames: 3);
        Until("the blow", () => !boss.isAttacking);
        // Turning the floor saves him, and the lesson switches itself off.
        Assert.Equal((hp, false), (hero.curHp, lessons.enabled));
    }

    /// <summary>
    /// One tap in the middle and one near the lower right corner: the place must make no
    /// difference.
    /// </summary>
    [Theory, InlineData(540, 900), InlineData(900, 200)]
    public void Any_answer_to_the_lesson_of_the_step_back_saves_him(float x, float y)
    {
        Put("monsters/soldier", z + 40);
        Launch.Instance.index = 2;
        ((FirstMoves)FindObject(typeof(FirstMoves), inactiveToo: true)).enabled = true;
        Until("he stands", () => hero.forwardMode == ForwardMode.Idle);
        Until("the hint", () => Clock.timeScale == 0);
        int hp = hero.curHp;
        Tap(new Vector2(x, y), after: 60);
        Assert.Equal(hp, hero.curHp);
    }
}
