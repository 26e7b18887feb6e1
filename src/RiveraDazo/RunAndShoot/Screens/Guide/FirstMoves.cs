namespace RunAndShootEnter;

/// <summary>Shows both moves where they are first needed: a tap when the first monster stops him, a swipe when the first soldier lifts its arm.</summary>
public class FirstMoves : Component
{
    const int TapLevel = 1, BackLevel = 2;

    /// <summary>Who has done nothing is shown it again after so many seconds.</summary>
    const float Pause = 1.5f;

    /// <summary>The soldier's arm is up.</summary>
    const float ArmUp = 0.35f;

    bool isLearned;
    float wait;

    static PlayerController hero => PlayerController.Instance;

    public override void Update()
    {
        if (isLearned || Launch.Instance.index > BackLevel || !GameMgr.Instance.isPlaying || !hero.bControllable || (wait -= Clock.deltaTime) > 0) return;
        if (!hero.RayCastMonster(hero.stopLength).Exists(out GameObject ahead)) return;
        var monster = ahead.GetComponent<Monster>();
        if (Launch.Instance.index == TapLevel) ShowTap(monster);
        else ShowBack(monster);
    }

    void ShowTap(Monster monster)
    {
        if (monster.hp < monster.totalHP || hero.IsAttackStatue()) isLearned = true;
        else Show(InputMove.Plot_FindMonster);
    }

    void ShowBack(Monster monster)
    {
        if (monster is MonsterSoldier && monster.anim.IsPlaying("Attack") && monster.anim.GetTime("Attack") >= ArmUp) Show(InputMove.Plot_ContinueMonster);
    }

    void Show(InputMove move)
    {
        wait = Pause;
        UIMgr.Instance.ShowDlg(UIDlgId.GuideDlg);
        TrainGuideDlg.Instance.ShowTrainMoveGuide(move);
    }
}
