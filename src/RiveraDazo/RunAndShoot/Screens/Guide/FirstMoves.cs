namespace RunAndShootEnter;

/// <summary>
/// Shows each move where it is first needed: a tap when the first monster stops him, a swipe down when the first soldier lifts its arm and before the first hammer,
/// and one to the side when only a turn of the arena's floor saves him.
/// </summary>
public class FirstMoves : Component
{
    /// <remarks>Later arenas show it, too: nobody has to have played the first one.</remarks>
    const int TapLevel = 1, BackLevel = 2, HammerLevel = 3, ArenaLevel = 11;

    /// <summary>Who has done nothing is shown it again after so many seconds, but no more than so often in all.</summary>
    const float Pause = 1.5f;
    const int Most = 2;

    /// <summary>The soldier's arm is up, and has not come down yet.</summary>
    const float ArmUp = 0.35f, ArmDown = 0.75f;

    /// <summary>So much of the fan on the arena's floor is red: enough to see where the blow will land, and late enough for who knows the answer to give it himself.</summary>
    const float FanSeen = 0.4f;

    /// <summary>Metres before a hammer: enough to see it swing, and to stop in time.</summary>
    const float HammerNear = 12;

    int shown;
    float wait;

    static PlayerController hero => PlayerController.Instance;

    public override void Update()
    {
        wait -= Clock.deltaTime;
        if (!GameMgr.Instance.isPlaying || Clock.timeScale == 0) return;
        switch (Launch.Instance.index)
        {
            case TapLevel:
                Teach(InputMove.Plot_FindMonster, Ahead() != null, hero.IsAttackStatue() && (shown > 0 || Ahead() != null));
                break;
            case BackLevel:
                Teach(InputMove.Plot_ContinueMonster, IsArmUp(), hero.forwardMode == PlayerController.ForwardMode.BackOff);
                break;
            case HammerLevel:
                Teach(InputMove.Plot_ContinueMonster, IsHammerNear(), hero.forwardMode == PlayerController.ForwardMode.BackOff);
                break;
            case >= ArenaLevel:
                Teach(InputMove.Plot_FindObstacle, IsFanSeen(), hero.isTurnSteer);
                break;
            default:
                enabled = false;
                break;
        }
    }

    void Teach(InputMove move, bool isNeeded, bool isDone)
    {
        if (isDone || shown == Most) enabled = false;
        else if (isNeeded && hero.bControllable && wait <= 0) Show(move);
    }

    static Monster Ahead() => hero.RayCastMonster(hero.stopLength).Exists(out GameObject ahead) ? ahead.GetComponent<Monster>() : null;

    static bool IsArmUp() => Ahead() is MonsterSoldier soldier && soldier.anim.IsPlaying("Attack") && soldier.anim.GetTime("Attack") is >= ArmUp and < ArmDown;

    static bool IsHammerNear() => FindObjects<HamerAnimationCtr>().Any(hammer => hammer.transform.position.z - hero.mTrans.position.z is > 0 and < HammerNear);

    /// <summary>A step back is enough for the boss's short blows.</summary>
    static bool IsFanSeen() => hero.isAttackBossMode && FindObject<MonsterBoss>().Exists(out MonsterBoss boss) && boss.isAttacking && boss.isFanLong
        && boss.attaclInfos[boss.attackId].warningCircles.GetComponent<AttackSector>().Exists(out AttackSector fan) && fan.curTime >= fan.totalTime * FanSeen;

    void Show(InputMove move)
    {
        (shown, wait) = (shown + 1, Pause);
        UIMgr.Instance.ShowDlg(UIDlgId.GuideDlg);
        TrainGuideDlg.Instance.ShowTrainMoveGuide(move);
    }
}
