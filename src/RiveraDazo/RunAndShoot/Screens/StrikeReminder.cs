namespace RunAndShootEnter;

/// <summary>A hand on the sword, for who stands before a monster and does nothing.</summary>
public class StrikeReminder : Component
{
    /// <summary>Seconds. After a step back he runs on sooner.</summary>
    const float Patience = 2.5f;

    /// <summary>Metres. A monster that is nearer strikes soon, and a tap would be bad advice.</summary>
    const float Near = 12;

    public GameObject hand;
    float idle;

    public override void Update()
    {
        PlayerController hero = PlayerController.Instance;
        bool isHeld = GameMgr.Instance.isPlaying && hero.bControllable && !hero.isAttackBossMode && hero.forwardMode == PlayerController.ForwardMode.Idle;
        idle = isHeld ? idle + Clock.deltaTime : 0;
        hand.SetActive(idle > Patience && hero.RayCastMonster(Near) == null);
    }
}
