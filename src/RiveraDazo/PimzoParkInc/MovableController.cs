using System.Collections;

namespace PimzoParkInc;

/// <summary>A car in the yard. A swipe drives it along its own axis, until it hits something or leaves.</summary>
public partial class MovableController : Component
{
    const float Margin = 0.1f, BounceWay = 0.3f, BounceSeconds = 0.075f, FlashSeconds = 0.2f, FlashLight = 0.4f;

    static readonly int albedoId = PropertyName.Id("_Albedo"), tintId = PropertyName.Id("_Tint"),
        colorId = PropertyName.Id("_Color"), grayscaleId = PropertyName.Id("_GrayscaleIntensity");

    /// <summary>Metres a second, and a second squared.</summary>
    public float acceleration, maxSpeed;

    public Renderer movableRenderer;

    /// <summary>Sways and nudges. At rest it is turned by 90 degrees.</summary>
    public Transform collidablePart;

    public ParticleSystem exhaustParticle, hitParticle;

    float speed;
    Vector3 offset, movementDirection;

    /// <summary>Where it will stand after its bounce.</summary>
    Vector3 place;

    Body rb;
    bool isMoving, isMovingBackwards, isCollisionMovement;

    /// <summary>It has hit something, and was not sent off again since.</summary>
    bool isStopped;
    FinishSnap finishSnap;
    MaterialBlock propertyBlock;
    Tween flash, fade;

    public bool IsTilting { get; private set; }
    public bool IsWaitingForOtherCarToPass { get; private set; }
    public bool IsInteractable { get; private set; } = true;

    /// <summary>The one it leaves by.</summary>
    public Transform Road { get; private set; }
    public bool IsFinishing { get; private set; }
    public MovableObjectData Data { get; private set; }

    public int Length => Data.movableObject.size.secondValue;
    public Vector3 Position => transform.position;
    public Vector3 Euler => transform.eulerAngles;
    public Rotation Rotation => transform.rotation;
    public Vector3 ForwardPosition => Position + transform.forward * (Length / 2f);
    public Vector3 BackPosition => Position - transform.forward * (Length / 2f);

    public override void Awake()
    {
        rb = GetComponent<Body>();
        propertyBlock = new MaterialBlock();
    }

    public void Init(MovableObjectData data, Color color)
    {
        Data = data;
        DuoInt size = data.movableObject.size;
        offset = Grid.Offset(size, data.angle);
        transform.SetPose(Grid.Place(size, data.position, data.angle, LevelController.CurrentLevel.size), Rotation.Euler(0, data.angle, 0));
        Disable();
        IsInteractable = true;
        propertyBlock.SetFloat(grayscaleId, 0);
        propertyBlock.SetColor(colorId, color);
        propertyBlock.SetColor(tintId, Color.white);
        SetHighlight(0);
    }

    /// <summary>Stops whatever it does.</summary>
    public void Disable()
    {
        StopTasks();
        Tweens.Stop(collidablePart);
        flash?.Stop();
        fade?.Stop();
        collidablePart.SetLocalPose(Vector3.zero, Rotation.Euler(0, 90, 0));
        exhaustParticle.Stop();
        rb.velocity = movementDirection = Vector3.zero;
        speed = 0;
        Road = null;
        isMoving = isMovingBackwards = isCollisionMovement = IsFinishing = IsTilting = IsWaitingForOtherCarToPass = false;
    }

    /// <summary>Ducks under the finger.</summary>
    public void Answer()
    {
        Tweens.Stop(movableRenderer.transform, jumpToEnd: true);
        movableRenderer.transform.PunchScale(new Vector3(0.1f, -0.16f, 0.06f), 0.25f, 4);
    }

    /// <summary>A tap does not drive it. It rocks along its axis: that is where a swipe sends it.</summary>
    public void ShowWay()
    {
        if (isMoving || IsFinishing) return;
        Transform shown = movableRenderer.transform;
        Tweens.Stop(shown, jumpToEnd: true);
        shown.PunchPosition(shown.parent.InverseTransformDirection(transform.forward) * 0.3f, 0.5f, 6);
    }

    /// <param name="delta">From the finger's place back to where it went down, in pixels.</param>
    /// <returns>False for a car that leaves already: it takes no swipe.</returns>
    public bool TryMove(Vector2 delta)
    {
        if (IsFinishing) return false;
        movementDirection = Data.angle % 180 == 0
            ? delta.y > 0 ? Vector3.back : Vector3.forward
            : delta.x > 0 ? Vector3.left : Vector3.right;
        isMovingBackwards = Vector3.Dot(movementDirection, transform.forward) < 0;
        speed = 0;
        isMoving = true;
        isStopped = false;
        Flash();
        GameAudioController.Vibrate();
        return true;
    }

    public override void FixedUpdate()
    {
        if (!isMoving) return;
        // Also on the way out, and while it waits there.
        speed = MathF.Min(speed + acceleration * Clock.deltaTime, maxSpeed);
        if (!IsFinishing && !isCollisionMovement) transform.position += movementDirection * (speed * Clock.deltaTime);
    }

    public override void OnCollisionEnter(Collision collision) => OnCollisionStay(collision);

    /// <summary>Only what lies ahead is hit: also by a car that sets off again while it still leans on it, but not by one that is caught up with.</summary>
    public override void OnCollisionStay(Collision collision)
    {
        if (Vector3.Dot(collision.transform.position - Position, movementDirection) > 0) Hit(collision.collider);
    }

    void Hit(Collider other)
    {
        if (IsFinishing || !isMoving) return;
        bool isObstacle = other.gameObject.layer == UITouchHandler.ObstacleLayer;
        if (isObstacle)
        {
            if (other.GetComponentInParent<ObstacleController>().Exists(out ObstacleController obstacle) && !obstacle.IsTilting) obstacle.Collide(movementDirection);
        }
        else if (other.tag != "WorldSpaceButton" && other.GetComponentInParent<MovableController>().Exists(out MovableController car) && !car.IsTilting && !car.isMoving)
            car.Collide(movementDirection);
        if (isCollisionMovement) return;

        if (isObstacle) GameAudioController.PlayObstacleHit();
        else
        {
            Transform hit = hitParticle.transform;
            Vector3 at = hit.localPosition;
            hit.localPosition = new Vector3(at.x, at.y, isMovingBackwards ? -MathF.Abs(at.z) : MathF.Abs(at.z));
            hitParticle.Play();
            GameAudioController.PlayShortHorn();
        }
        StartTask(Bounce());
    }

    /// <summary>It stands between two places, and another car may have been thrown back into the one that it would take.</summary>
    Vector3 Settle()
    {
        Vector3 nearest = Grid.Snap(Position, offset, movementDirection);
        Vector3 other = nearest - movementDirection * MathF.Sign(Vector3.Dot(nearest - Position, movementDirection));
        return IsFree(nearest) || !IsFree(other) ? nearest : other;
    }

    bool IsFree(Vector3 wanted) => !LevelObjectsSpawner.movables.Exists(car => car != this && car.Holds(wanted, offset));

    /// <summary>Whether it stands there, or will at the end of its bounce.</summary>
    bool Holds(Vector3 wanted, Vector3 half)
    {
        if (isMoving && !isCollisionMovement) return false;
        Vector3 apart = (isCollisionMovement ? place : Position) - wanted;
        return MathF.Abs(apart.x) < MathF.Abs(offset.x) + MathF.Abs(half.x) - Margin && MathF.Abs(apart.z) < MathF.Abs(offset.z) + MathF.Abs(half.z) - Margin;
    }

    IEnumerator Bounce()
    {
        isCollisionMovement = isStopped = true;
        rb.velocity = Vector3.zero;
        place = Settle();
        Vector3 ahead = place + movementDirection * BounceWay;
        transform.position = place;
        yield return null;
        if (isStopped) isMoving = false;
        yield return transform.TweenPosition(ahead, BounceSeconds).Ease(Ease.Linear);
        yield return transform.TweenPosition(place, BounceSeconds).Ease(Ease.Linear);
        transform.position = place;
        isCollisionMovement = false;
        GameAudioController.Vibrate();
    }

    /// <summary>Sways after a push.</summary>
    public void Collide(Vector3 direction)
    {
        if (!isMoving) StartTask(Tilt(direction));
    }

    IEnumerator Tilt(Vector3 direction)
    {
        IsTilting = true;
        yield return Sway.Run(collidablePart, Grid.Lean(direction, Euler.y));
        IsTilting = false;
    }

    /// <summary>One that may not be moved turns grey.</summary>
    public void SetInteractable(bool on)
    {
        if (IsInteractable == on) return;
        IsInteractable = on;
        fade?.Stop();
        fade = Tweens.To(() => propertyBlock.GetFloat(grayscaleId), grey =>
        {
            propertyBlock.SetFloat(grayscaleId, grey);
            Show();
        }, on ? 0 : 1, 1).From(on ? 1 : 0).Ease(Ease.Linear).TiedTo(gameObject);
    }

    void Flash()
    {
        flash?.Stop();
        float light = 0;
        flash = Tweens.Sequence()
            .Append(Tweens.To(() => light, SetHighlight, FlashLight, FlashSeconds).From(0).Ease(Ease.SineOut))
            .Append(Tweens.To(() => light, SetHighlight, 0, FlashSeconds).From(FlashLight).Ease(Ease.SineIn)).TiedTo(gameObject);
    }

    void SetHighlight(float light)
    {
        propertyBlock.SetColor(albedoId, new Color(light, light, light, light));
        Show();
    }

    void Show() => movableRenderer.SetBlock(propertyBlock);
}
