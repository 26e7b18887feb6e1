/*
 * Starts all its bullets with one mode and target, then destroys itself when its time is up.
 * Nothing runs before Init, and the time stands still while the game is not playing, as the
 * bullets do.
 */
namespace AirPlaneVaz;

/// <summary>Shots that leave together.</summary>
public class BulletContainer : Component
{
    public List<GameObject> Bullets;

    [NotStored] public bool Inited;
    [NotStored] public GameObject _target;
    [NotStored] public int _bulletMode;

    /// <summary>Seconds: of its whole life, and what is left of it.</summary>
    [NotStored] public float _leftTime, _flyTime;

    /// <summary>
    /// Expects a Bullet component on each listed object.
    /// </summary>
    public void Init(float leftTime, int moveMode, GameObject target)
    {
        _leftTime = _flyTime = leftTime;
        (_bulletMode, _target) = (moveMode, target);
        foreach (GameObject bullet in Bullets) bullet.GetComponent<Bullet>().Init(moveMode, target);
        Inited = true;
    }

    public override void Update()
    {
        if (!Inited || !AirVazEnter.isPlaying) return;
        _flyTime -= Clock.deltaTime;
        if (_flyTime < 0) Destroy(gameObject);
    }
}
