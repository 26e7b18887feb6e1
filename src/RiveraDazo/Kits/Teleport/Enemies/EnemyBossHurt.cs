namespace RiveraDazo.Kits.Teleport;

/// <summary>Lies limp, then stands at his next place and rages.</summary>
public class EnemyBossHurt(EnemyBossBase boss, EnemyBossStateMachine machine) : State
{
    readonly GameTimer timer = new();
    bool isFlash;

    public override void OnEnter()
    {
        timer.Restart();
        boss.GetHurt(default, default, 0);
        isFlash = false;
    }

    public override void OnLogic()
    {
        if (timer.seconds >= 1.5f && !isFlash)
        {
            isFlash = true;
            boss.FlashToNextPos();
        }
        if (timer.seconds >= 3) machine.MayRise();
    }

    /// <summary>Who strikes can be struck.</summary>
    public override void OnExit()
    {
        boss.Calm();
        machine.canHurt = true;
    }
}
