namespace RunAndShootEnter;

/// <summary>Lets him shoot while something is in reach that no strike can hurt, as fast as his gun can.</summary>
public class WeaponTrigger : Component
{
    public Weapon weapon;
    float next;

    // Those in reach say so anew in each frame.
    public override void LateUpdate()
    {
        PlayerController hero = PlayerController.Instance;
        bool isFiring = hero.isFire && hero.forwardMode == PlayerController.ForwardMode.Run && GameMgr.Instance.isPlaying;
        hero.isFire = false;
        if (!isFiring || Clock.time < next) return;
        next = Clock.time + SkinMgr.Instance.GetInstanceShootSpeed() / (hero.IsShootSpeedUp ? 2 : 1);
        weapon.Fire();
    }
}
