namespace vuskPimzoZadiEnter;

/// <summary>A ball: waiting in the cannon, flying, or part of a chain.</summary>
public partial class Sphere : Component
{
    public enum Type { Sphere1, Sphere2, Sphere3, Sphere4, Sphere5, Pusher, MultiColor, Bomb, Trace, Color, Hidden, Black }
    public enum Status { Preparing, Joining, Moving, Flying, Exploding, Destroyed }

    /// <summary>Metres, metres a second and seconds. Linked balls stand two radii apart.</summary>
    public const float RADIUS = 0.26f, FLYING_SPEED = 16, REVERSE_SPEED = 7, BACKWARD_SPEED = 2.5f, PUSH_SPEED = 3.5f, JOIN_TIME = 0.06f;
    public const float Apart = 2 * RADIUS, Room = 4 * RADIUS;

    /// <summary>So many of one colour in a row burst.</summary>
    public const int Alike = 3;

    /// <summary>What turns as it rolls. The ball itself does not, or the flat scale of what it hangs on would bend it.</summary>
    public Transform skin;

    public Vector3 rotateAxis;

    /// <summary>While joining.</summary>
    public Vector3 velocity;
    public float beginJointTime;

    /// <summary>Its part of the chain makes room for a ball that joins.</summary>
    public bool pushing;
    public bool isFallingHole;

    /// <summary>Passed while flying.</summary>
    public Sphere touchedPusher;
    public float speedBeforeBackwarding;
    public GameObject shadow, iceCover;
    public Status status = Status.Moving;
    public Type type;

    /// <summary>Metres a second along the path. That of a part's first ball counts.</summary>
    public float speed;
    public GameObject trail;

    /// <summary>The waypoint before it.</summary>
    public int pathIndex;
    public Vector3 flyingDirection;

    /// <summary>The neighbours of a ball that joins.</summary>
    public Sphere jointLeader, jointFollower;
    public SphereController controller;

    /// <summary>Ice saves it once.</summary>
    public bool willExplode;

    /// <summary>What a colour changer paints.</summary>
    public int colorIndex;
    public Type hiddenType;

    /// <summary>Layers that are left.</summary>
    public int iceLayer;
    public event Action<Sphere> onDestroyed;

    Sphere _leader, _follower;

    /// <summary>The ball it is linked to, nearer to the hole.</summary>
    public Sphere leader
    {
        get => _leader;
        set
        {
            _leader = value;
            if (value != null) value._follower = this;
        }
    }

    /// <summary>The ball linked to it, nearer to the start.</summary>
    public Sphere follower
    {
        get => _follower;
        set
        {
            _follower = value;
            if (value != null) value._leader = this;
        }
    }

    /// <summary>1 towards the hole, -1 back.</summary>
    public int direction = 1;

    /// <summary>One of the five colours.</summary>
    public bool isNormal => type <= Type.Sphere5;

    public bool IsHeader => leader == null;

    public Sphere GetHead()
    {
        Sphere ball = this;
        while (!ball.IsHeader) ball = ball.leader;
        return ball;
    }

    public Sphere GetTail()
    {
        Sphere ball = this;
        while (ball.follower != null) ball = ball.follower;
        return ball;
    }

    /// <summary>Tells all behind it how this ball moves.</summary>
    public void OnHeadChanged()
    {
        for (Sphere ball = follower; ball != null; ball = ball.follower) ball.CopyMotion(this);
    }

    public void CopyMotion(Sphere from) =>
        (speed, speedBeforeBackwarding, direction, pushing) = (from.speed, from.speedBeforeBackwarding, from.direction, from.pushing);

    /// <summary>Changes the speed of its whole part of the chain, if this is the first ball.</summary>
    public void Run(float speed, int? direction = null)
    {
        this.speed = speed;
        this.direction = direction ?? this.direction;
        OnHeadChanged();
    }

    public override void Start()
    {
        if (isNormal || type == Type.MultiColor)
        {
            shadow = Copy(MonoUtils.instance.ballShadow, Surface, keepWorldPose: true);
            FollowShadow();
        }
        if (iceLayer > 0)
        {
            iceCover = Copy(MonoUtils.instance.iceCover, Surface, keepWorldPose: true);
            ShowIce();
        }
    }

    /// <summary>What lies on the ground beside it hangs there.</summary>
    Transform Surface => controller != null ? controller.transform : MainController.instance.uiTransform;

    public override void Update()
    {
        switch (status)
        {
            case Status.Preparing when type is not Type.Bomb and not Type.Pusher:
                Spin(Vector3.Cross(BallShooter.instance.currentDirection, Vector3.forward), 500);
                break;
            case Status.Joining:
                Spin(Vector3.forward, -200);
                break;
            case Status.Flying:
                transform.position += flyingDirection * (FLYING_SPEED * Clock.deltaTime);
                break;
        }
        if (lag != Vector3.zero && skin != null)
        {
            lag = Vector3.MoveTowards(lag, Vector3.zero, CatchUp * Clock.deltaTime);
            skin.position = transform.position + lag;
        }
        FollowShadow();
    }

    protected void Spin(Vector3 axis, float degrees)
    {
        rotateAxis = axis;
        if (skin != null) skin.Rotate(axis, degrees * Clock.deltaTime, inWorld: true);
    }

    void FollowShadow()
    {
        if (shadow != null) shadow.transform.position = transform.position + lag + new Vector3(0.07f, -0.07f, 0);
        if (iceCover != null) iceCover.transform.position = transform.position + lag + new Vector3(0, 0, -0.27f);
    }

    /// <summary>Leaves its chain and the game. A bursting ball shrinks first.</summary>
    public void MyDestroy()
    {
        if (status == Status.Destroyed) return;
        Sphere ahead = leader, behind = follower;
        if (behind != null)
        {
            behind._leader = null;
            if (status == Status.Moving || (status == Status.Exploding && behind.status == Status.Moving)) behind.pushing = pushing;
        }
        if (ahead != null) ahead._follower = null;

        if (trail != null)
        {
            trail.transform.SetParent(MainController.instance.uiTransform);
            Destroy(trail, 2);
        }
        if (status == Status.Exploding)
        {
            GetComponent<Collider>().enabled = false;
            foreach (GameObject part in new[] { gameObject, shadow })
                if (part != null)
                {
                    part.transform.TweenScale(0, 0.4f);
                    Destroy(part, 0.4f);
                }
            if (iceCover != null) Destroy(iceCover);
        }
        else
        {
            foreach (GameObject part in new[] { shadow, iceCover, gameObject })
                if (part != null) Destroy(part);
            if (isFallingHole && type is not Type.Pusher and not Type.Trace)
            {
                Burrow.Swallow(transform.position);
                MainController.instance.IncreaseFallingHole();
            }
        }
        status = Status.Destroyed;
        onDestroyed?.Invoke(this);
    }

    /// <summary>Bursts, in its colour.</summary>
    public void Explode()
    {
        status = Status.Exploding;
        GameObject[] effects = MonoUtils.instance.sphereExplosions;
        MonoUtils.Show((int)type < effects.Length ? effects[(int)type] : MonoUtils.instance.otherSphereExplosion, transform.position);
        MyDestroy();
    }

    /// <summary>A hidden ball shows its colour. It was counted as that one all the time.</summary>
    public void RevealHiddenSphere()
    {
        if (type != Type.Hidden) return;
        Paint((int)hiddenType);
        type = hiddenType;
        MonoUtils.Show(MonoUtils.instance.hiddenExplosion, transform.position + Vector3.back, transform);
    }

    public void Paint(int color)
    {
        foreach (MeshRenderer part in GetComponentsInChildren<MeshRenderer>()) part.sharedMaterial = MonoUtils.instance.sphereMaterials[color];
        // A hidden ball's question mark.
        foreach (SpriteRenderer sign in GetComponentsInChildren<SpriteRenderer>()) sign.enabled = false;
    }

    public void BreakIce()
    {
        if (iceLayer == 0) return;
        iceLayer--;
        if (iceLayer == 0) Destroy(iceCover);
        else ShowIce();
        MonoUtils.Show(MonoUtils.instance.breakIceFx[iceLayer], transform.position + new Vector3(0, 0, -0.3f), transform, 1);
    }

    void ShowIce()
    {
        if (iceCover != null) iceCover.GetComponent<SpriteRenderer>().sprite = MonoUtils.instance.iceCoverSprites[iceLayer - 1];
    }
}
