/*
 * Turns a press into shots. OnPointerDown checks that the hero may fire, or ends a lesson, and
 * calls Shoot, which takes the bullet and fires a fan, or the first shot of a salvo. Update fires
 * the rest of the salvo, with isShoot false so that no press breaks in, and OnEnable then frees
 * the button.
 */
namespace RuduvOdururoEnter;

/// <summary>The fire button: a press costs one bullet of the magazine, whatever the gun makes of it.</summary>
public class ButtonPressed : Component
{
    /// <summary>A press may fire: no salvo runs.</summary>
    public bool isShoot = true;
    public bool isShootLianfa;

    /// <summary>The ways of a fan: its middle and both sides.</summary>
    public Vector3 rot, rot1, rot2;
    public float _t;
    /// <summary>
    /// Shots of the running salvo that are already fired, the first included.
    /// </summary>
    public int shootNum;
    public AppData appData_instance;

    public override void Awake() => appData_instance = AppData.Instance;

    public override void OnEnable() => (isShoot, isShootLianfa, _t, shootNum) = (true, false, 0, 0);

    public override void OnPointerDown(PointerEvent e)
    {
        if (name != "ShootBtn" || !isShoot) return;
        Player hero = Player._instance;
        RunLayer screen = RunLayer._instance;
        if (hero.isShoot && !screen.PauseUI.activeInHierarchy && screen.TeachUI.activeInHierarchy)
        {
            screen.TeachUI.SetActive(false);
            // Player.Shoot raises teachNum before each lesson. From FirstLesson's 1, the first
            // lesson ends at 2 and another follows; the second ends at 3 and sets isKillTeach.
            if (appData_instance.isKillTeach) appData_instance.isDrumTeach = true;
            else if (appData_instance.teachNum > 2) appData_instance.isKillTeach = true;
            // Time stood still for the lesson, so it must run again before the shot.
            Clock.timeScale = hero.timeScale;
            Log.Info("教学完成1...");
            Shoot();
        }
        else if (hero.isShoot && Clock.timeScale != 0 && hero.bulletNum >= 1) Shoot();
    }

    public void btnBack() { }

    public void Shoot()
    {
        Player hero = Player._instance;
        // A lesson's shot does not ask for bullets, so the count is held at 0.
        hero.bulletNum = Math.Max(0, hero.bulletNum - 1);
        RunLayer._instance.ReduceBullet();
        rot = rot1 = rot2 = hero.shootPos.eulerAngles;
        (_t, shootNum, isShoot, isShootLianfa) = (0, 0, true, false);
        if (hero.fanwei == 1)
        {
            // Salvos belong to guns with a single way; a fan ignores danshu.
            if (hero.danshu > 1) (isShoot, isShootLianfa, shootNum) = (false, true, 1);
            FireAhead(hero);
            return;
        }
        Flash(hero);
        // The angles grow with each pair: 2, 6, 12 for odd fans, 1, 3, 6 for even ones.
        bool isOdd = hero.fanwei % 2 != 0;
        if (isOdd) Fire(hero, Rotation.Euler(rot));
        // A fan of 5 fires at 0, 2 and 6 degrees to both sides; one of 4 has no middle and fires
        // at 1 and 3.
        for (int k = 1; k <= hero.fanwei / 2; k++)
        {
            int more = isOdd ? 2 * k : k;
            rot1.z += more;
            rot2.z -= more;
            Fire(hero, Rotation.Euler(rot1));
            Fire(hero, Rotation.Euler(rot2));
        }
    }

    static void Fire(Player hero, Rotation way)
    {
        BulletItem bullet = BulletPool._instance.CreateOne(hero.shootPos.position, 0);
        bullet.bulletType = BulletType.My;
        bullet.transform.rotation = way;
    }

    static void FireAhead(Player hero)
    {
        // The muzzle is read anew for each shot, so a salvo follows the gun as it turns.
        Fire(hero, hero.shootPos.rotation);
        Flash(hero);
    }

    static void Flash(Player hero)
    {
        EffectPool._instance.CreateOne(hero.shootPos, hero.shootPos.right, 2);
        EffectPool._instance.CreateOne(hero.shootPos, hero.shootPos.right, 4);
        // This effect hangs on the muzzle and moves with it.
        EffectPool._instance.CreateOne(hero.shootPos, Vector3.zero, 3).transform.SetParent(hero.shootPos);
    }

    public override void Update()
    {
        if (!isShootLianfa || Player.isHeld) return;
        Player hero = Player._instance;
        _t += Clock.fixedDeltaTime;
        // With danshu 3 and cd 0.1, one shot comes at the press and two more follow, about five
        // frames apart.
        if (_t >= hero.cd && shootNum < hero.danshu)
        {
            shootNum++;
            FireAhead(hero);
            _t = 0;
        }
        if (shootNum < hero.danshu) return;
        Log.Info("连发结束...");
        OnEnable();
    }
}
