/*
 * Aims a turret's first child at the hero and shoots copies of a bullet kept among its children.
 * In each frame Update looks at the gunner first, then turns the barrel, limits its pitch and
 * fires once the timer has passed two seconds. When the gunner is dead, it paints the turret a
 * single time and does nothing more.
 */
namespace RiveraDazo.Kits.Teleport;

/// <summary>A turret: turns to the hero and fires every two seconds, as long as its gunner lives.</summary>
public class Paotai : Component
{
    public EnemyBase connectedEnemy;
    PlayerController playerController;
    GameTimer timer;

    /// <summary>What turns.</summary>
    Transform center;
    EnemyWeaponBase bullet;
    Collider _collider;
    bool turnGray;
    public Material grayMat;

    public override void Awake()
    {
        timer = new GameTimer();
        center = transform.GetChild(0);
        bullet = GetComponentInChildren<EnemyWeaponBase>(true);
        _collider = GetComponent<Collider>();
    }

    public override void Start() => playerController = GameManager.Instance.playerController;

    public override void Update()
    {
        if (connectedEnemy.isDead)
        {
            if (!turnGray) Layer.Paint(this, grayMat);
            turnGray = true;
            return;
        }
        if (playerController == null) return;
        center.forward = Vector3.Lerp(center.forward, playerController.transform.position - center.position, Clock.deltaTime);
        LimitViewZ(-45, 30, Vector3.forward);
        if (timer.seconds <= 2) return;
        timer.Restart();
        Fire();
    }

    /// <summary>Keeps the barrel's pitch between two angles.</summary>
    /// <param name="axes">Kept: it changes nothing.</param>
    public void LimitViewZ(float minView, float MaxView, Vector3 axes)
    {
        Vector3 turn = center.localEulerAngles;
        // Euler angles come as 0 to 360, so 350 is read as -10 and stays, while 300 becomes -60
        // and is set to -45.
        float pitch = turn.x > 180 ? turn.x - 360 : turn.x;
        if (pitch < minView || pitch > MaxView) center.localEulerAngles = new Vector3(pitch < minView ? minView : MaxView, turn.y, turn.z);
    }

    public void Fire()
    {
        GameObject shot = Copy(bullet.gameObject, bullet.transform.position, bullet.transform.rotation);
        // The shot leaves the turret's own tree, so the turning barrel does not carry it along.
        shot.transform.SetParent(transform.parent);
        Physics.Ignore(_collider, shot.GetComponent<Collider>());
        shot.SetActive(true);
        shot.GetComponent<EnemyWeaponBase>().WeaponAttack(transform.up, null);
    }
}
