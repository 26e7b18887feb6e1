using System.Collections;

namespace AirPlaneVaz;

/// <summary>The player's plane: it goes where the finger drags it, and shoots by itself.</summary>
public class AirForceCharacter : Component
{
    /// <summary>What so many power-ups bring: which shots and picture, and the seconds between two shots. Other numbers change nothing.</summary>
    static readonly Dictionary<int, (int group, float seconds)> steps = new()
    {
        [1] = (1, 0.5f), [3] = (2, 0.5f), [5] = (3, 0.5f), [7] = (3, 0.4f), [9] = (4, 0.4f), [12] = (4, 0.3f), [15] = (4, 0.25f),
    };

    /// <summary>How far it goes for each pixel of the finger, as a share.</summary>
    public float moveSpeed = 1;

    /// <summary>Seconds between two shots.</summary>
    public float shotSpeed = 0.5f;

    /// <summary>Groups of shots, and a picture of the plane for each.</summary>
    public List<GameObject> bulletPrefabs;
    public List<Sprite> sprites;
    public SpriteRenderer spriteRenderer;
    public Transform shotSpawn;
    public GameObject explodeAni;

    /// <summary>Hangs from a parachute after a loss.</summary>
    public GameObject pilot;
    public SoundSource pickUp, betterGun;

    /// <summary>A ring of stars, for a better gun.</summary>
    public ParticleSystem stars;

    [NotStored] public bool Inited;
    [NotStored] public Camera _gameCamera;

    /// <summary>Power-ups taken so far.</summary>
    [NotStored] public int _shotBuff;

    /// <summary>At the start, and now.</summary>
    [NotStored] public int _HP, _health;
    [NotStored] public GameObject bulletPrefab;

    /// <summary>Shots hang below it.</summary>
    [NotStored] public Transform _objectRoot;

    /// <summary>The middle of the plane stays in it.</summary>
    [NotStored] public Rect moveBoundary;

    /// <summary>In pixels: where the plane is, and how far the finger has moved.</summary>
    [NotStored] public Vector3 curScreenPos, offset;

    /// <summary>Hears the tag of everything that the plane touches.</summary>
    [NotStored] public Action<string> _collidCallback;

    public void Init(int HP, Camera gameCamera, Action<string> collidCB, Transform objectRoot)
    {
        _shotBuff = 0;
        _HP = _health = HP;
        (_gameCamera, _collidCallback, _objectRoot) = (gameCamera, collidCB, objectRoot);
        bulletPrefab = bulletPrefabs[0];
        Vector3 half = spriteRenderer.bounds.extents;
        moveBoundary = new Rect(half.x, half.y, LevelEnter.Width - 2 * half.x, LevelEnter.Height - 2 * half.y);
        curScreenPos = _gameCamera.WorldToScreenPoint(transform.position);
        StartTask(Fire());
        Inited = true;
    }

    IEnumerator Fire()
    {
        while (true)
        {
            if (Inited && AirVazEnter.isPlaying) Copy(bulletPrefab, shotSpawn.position, shotSpawn.rotation, _objectRoot).GetComponent<BulletContainer>().Init(3, 1, null);
            yield return Wait.Seconds(shotSpeed);
        }
    }

    public override void Update()
    {
        if (!Inited || !AirVazEnter.isPlaying || Input.touchCount == 0) return;
        offset = Input.GetTouch(0).deltaPosition * moveSpeed;
        if (offset.magnitude <= 3e-6f) return;
        Vector3 at = transform.position, to = _gameCamera.ScreenToWorldPoint(_gameCamera.WorldToScreenPoint(at) + offset);
        if (to.x > moveBoundary.xMin && to.x < moveBoundary.xMax) at.x = to.x;
        if (to.y > moveBoundary.yMin && to.y < moveBoundary.yMax) at.y = to.y;
        transform.position = at;
        curScreenPos = _gameCamera.WorldToScreenPoint(at);
    }

    public override void OnTriggerEnter2D(Collider2D other)
    {
        // Two shots may come in one step.
        if (!Inited || _health < 1) return;
        string tag = other.tag;
        _health = Health.After(_health, tag);
        if (tag is Tags.HealthItem or Tags.PowerItem) Take();
        if (tag == Tags.PowerItem) TakePower();
        if (tag is Tags.EnemyBullet or Tags.HealthItem or Tags.PowerItem) Destroy(other.gameObject);
        if (_health < 1) Burst();
        _collidCallback(tag);
    }

    void Burst()
    {
        Destroy(Copy(explodeAni, transform.position, Rotation.identity, transform.parent), 0.5f);
        // Beginning anew clears what hangs there.
        Transform rescued = Copy(pilot, transform.position, Rotation.identity, _objectRoot).transform;
        rescued.TweenScale(1, 0.4f).From(Vector3.zero).Ease(Ease.BackOut);
        rescued.TweenLocalPositionAxis(1, rescued.localPosition.y - LevelEnter.Height, 10).Ease(Ease.Linear);
        Destroy(rescued.gameObject, 10);
        Destroy(gameObject);
    }

    void Take()
    {
        pickUp.Play();
        spriteRenderer.transform.PunchScale(Vector3.one * 0.3f, 0.3f);
    }

    void TakePower()
    {
        if (!steps.TryGetValue(++_shotBuff, out (int group, float seconds) step)) return;
        bulletPrefab = bulletPrefabs[step.group];
        spriteRenderer.sprite = sprites[step.group];
        shotSpeed = step.seconds;
        betterGun.Play();
        stars.Play();
    }

    /// <summary>After a win nothing can touch it any more, and it leaves upward.</summary>
    public void FlyHome()
    {
        Inited = false;
        transform.TweenLocalPositionAxis(1, transform.localPosition.y + LevelEnter.Height, 0.9f).Ease(Ease.QuadIn);
    }
}
