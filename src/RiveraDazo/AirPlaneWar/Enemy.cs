using System.Collections;

namespace AirPlaneVaz;

/// <summary>
/// An enemy's plane. It flies straight down (mode 1 and 2), dives to where the player was when it came (3), or circles above as
/// the boss (4).
/// </summary>
public class Enemy : Component
{
    const int Dives = 3, Circles = 4;

    /// <summary>Seconds from shot to shot, and after the last one of a row.</summary>
    const float Next = 0.55f, Pause = 3.3f;

    const int PowerItem = 1, HealthItem = 2;

    /// <summary>The next shot comes in so many seconds.</summary>
    public float shotSpeed = 1;
    public GameObject bulletPrefab, HPItem, UPItem, explodeAni;
    public Transform bulletSpawn;
    public SpriteRenderer spriteRender;

    /// <summary>Shows that it was hit. (The name is fixed: templates use it.)</summary>
    public Animator demageAnimator;

    /// <summary>Where a boss circles. (The name is fixed.)</summary>
    [NotStored] public Rect bossBondary = new(0, 8, LevelEnter.Width, 2);

    [NotStored] public bool Inited;
    [NotStored] public float _moveSpeed;
    [NotStored] public int _hp, _moveMode = 1, _shotMode, _bulletMode;
    [NotStored] public GameObject _target;

    /// <summary>What it may leave behind, with the chance in percent.</summary>
    [NotStored] public Dictionary<int, float> _item;
    [NotStored] public Transform _itemRoot;
    [NotStored] public Vector3 moveDirection;
    [NotStored] public Rect moveBoundary;

    /// <summary>Hears of each hit: the enemy's tag, and what it has left.</summary>
    [NotStored] public Action<string, int> _dieAction;

    /// <summary>Of the present row.</summary>
    [NotStored] public int shotCount;

    [NotStored] public List<Vector3> roadPoints;

    /// <summary>The next point of the road, and how far it is.</summary>
    [NotStored] public int i;
    [NotStored] public float distance;

    bool isDead;

    // Kept: each template has shots of its own, so "bullet" is not used.
    public void Init(GameObject target, Transform itemRoot, int HP, int moveMode, int shotMode, int bulletMode, Dictionary<int, float> item, float moveSpeed, GameObject bullet, Action<string, int> dieHandle)
    {
        (_target, _itemRoot, _hp, _item, _moveSpeed, _dieAction) = (target, itemRoot, HP, item, moveSpeed, dieHandle);
        (_moveMode, _shotMode, _bulletMode) = (moveMode, shotMode, bulletMode);
        moveDirection = moveMode == Circles ? Vector3.zero : Vector3.down;
        if (moveMode == Dives && target != null)
        {
            moveDirection = ((Vector3)(Vector2)(target.transform.position - transform.position)).normalized;
            spriteRender.transform.up = -moveDirection;
        }
        if (moveMode == Circles) FindRoad();
        StartTask(Fire());
        Inited = true;
    }

    /// <summary>Another one does what this one does.</summary>
    internal void Lead(Enemy other) => other.Init(_target, _itemRoot, _hp, _moveMode, _shotMode, _bulletMode, _item, _moveSpeed, null, _dieAction);

    void FindRoad()
    {
        Vector3 half = spriteRender.bounds.extents;
        moveBoundary = new Rect(half.x, bossBondary.y, bossBondary.width - 2 * half.x, bossBondary.height - half.y);
        // Nearer to the camera than all others.
        const float depth = -1;
        roadPoints =
        [
            new(moveBoundary.xMin, moveBoundary.yMin, depth), new(moveBoundary.xMax, moveBoundary.yMin, depth),
            new(moveBoundary.xMin, moveBoundary.yMax, depth), new(moveBoundary.xMax, moveBoundary.yMax, depth),
        ];
    }

    IEnumerator Fire()
    {
        while (true)
        {
            if (Inited && AirVazEnter.isPlaying)
            {
                Copy(bulletPrefab, bulletSpawn.position, bulletSpawn.rotation, _itemRoot).GetComponent<BulletContainer>().Init(2, _bulletMode, _target);
                shotCount++;
                shotSpeed = shotCount < _shotMode ? Next : Pause;
                if (shotCount >= _shotMode) shotCount = 0;
            }
            yield return Wait.Seconds(shotSpeed);
        }
    }

    public override void Update()
    {
        if (!Inited || !AirVazEnter.isPlaying) return;
        if (_moveMode == Circles) Circle();
        else transform.position += moveDirection * _moveSpeed * Clock.deltaTime;
        Vector3 at = transform.position;
        if (at.y < 0 || at.x is < 0 or > 6) Destroy(gameObject);
    }

    void Circle()
    {
        transform.position = Vector3.MoveTowards(transform.position, roadPoints[i], _moveSpeed * Clock.deltaTime);
        distance = Vector3.Distance(transform.position, roadPoints[i]);
        if (distance < 0.001f) i = (i + 1) % roadPoints.Count;
    }

    public override void OnTriggerEnter2D(Collider2D other)
    {
        // Two shots may come in one step.
        if (!Inited || isDead) return;
        if (other.tag == Tags.PlaneBullet)
        {
            _hp--;
            if (_hp > 0) demageAnimator.Play("demageEnemy", 0, 0);
            _dieAction(gameObject.tag, _hp);
            Destroy(other.gameObject);
        }
        if (_hp < 1 || other.tag == Tags.Plane) Die();
    }

    void Die()
    {
        Drop();
        Burst();
    }

    /// <summary>It leaves nothing behind.</summary>
    public void Burst()
    {
        isDead = true;
        GameObject explosion = Copy(explodeAni, transform.position, Rotation.identity, _itemRoot);
        if (gameObject.tag == Tags.Boss) explosion.transform.localScale *= 2;
        Destroy(explosion, 0.5f);
        Destroy(gameObject);
    }

    /// <summary>After the plane is lost it flies on and out of the picture. A boss leaves upward.</summary>
    public void Leave()
    {
        const float far = 12;
        Inited = false;
        float seconds = far / MathF.Max(_moveSpeed, 2);
        transform.TweenPosition(transform.position + (_moveMode == Circles ? Vector3.up : moveDirection) * far, seconds).Ease(Ease.QuadIn);
        Destroy(gameObject, seconds);
    }

    void Drop()
    {
        if (_item is not { Count: > 0 }) return;
        if (Falls(PowerItem)) Copy(UPItem, transform.position, Rotation.identity, _itemRoot);
        else if (Falls(HealthItem)) Copy(HPItem, transform.position, Rotation.identity, _itemRoot);
    }

    bool Falls(int item) => _item.TryGetValue(item, out float percent) && Chance.Range(0f, 100f) < percent;
}
