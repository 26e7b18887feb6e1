using System.Collections;

namespace RiveraDazo.TinyFish;

/// <summary>Swims to and fro between the walls of the sea.</summary>
public class FishArmature : FishBase
{
    /// <summary>Where it swims to, and whether it does.</summary>
    protected Vector3 _moveToVec;
    protected bool _isMove;

    /// <summary>Its tilt, in degrees, and the turn that its body makes for it.</summary>
    protected Vector3 _eulerAngles;
    protected Rotation _euler = Rotation.identity;

    /// <summary>Speeds count tenths of a metre.</summary>
    protected float _defaultSpeed = 0.1f;

    /// <summary>So small is a fish that was eaten.</summary>
    protected Vector3 _eatScall = new(0.1f, 0.1f, 0.1f);

    /// <summary>Who has it in his mouth.</summary>
    protected FishArmature _eatFish;

    /// <summary>How fast two make room for each other, in metres a second, and the height of the number between them.</summary>
    const float Drift = 0.8f, Number = 0.3f;

    /// <summary>Metres a second, up.</summary>
    float _addY;

    public override void initWizardActor(FishEntity entity, Vector3 position)
    {
        // Whoever had it in his mouth when the last level ended has lost it.
        _eatFish = null;
        _addY = 0;
        base.initWizardActor(entity, position);
        _moveToVec = transform.localPosition;
        SetGradPosition();
        _eulerAngles.z = 0;
        _euler = Rotation.Euler(_eulerAngles);
    }

    /// <summary>Turns about when the prey is behind it.</summary>
    public virtual void SetEatRoation(FishArmature prey)
    {
        if (_isMove) return;
        float ahead = prey.transform.position.x - transform.position.x;
        if (prey.isForward == _isForward && (_isForward ? ahead < 0 : ahead > 0)) _isForward = !_isForward;
        SetComponentTowards();
    }

    /// <summary>It is drawn into this one's mouth; null ends that.</summary>
    public void PlayDieAction(FishArmature eater)
    {
        _eatFish = eater;
        _isMove = false;
    }

    /// <summary>Turns away from the player when they look at each other.</summary>
    public void ChangeRoation(FishArmature player)
    {
        if (_isForward == player.isForward) return;
        Swim(!_isForward);
        _addY = Chance.Range(-300, 300) * 0.01f;
        fishEntity.isAuto = false;
        StartTask(SetAuto(fishEntity));
    }

    /// <param name="shy">This body may be another fish by then.</param>
    static IEnumerator SetAuto(FishEntity shy)
    {
        yield return Wait.Seconds(1);
        shy.isAuto = true;
    }

    /// <summary>Before the two overlap, the upper one rises a little and the lower one sinks.</summary>
    internal void MakeRoom(FishArmature other)
    {
        Vector3 apart = transform.position - other.transform.position;
        if (MathF.Abs(apart.x) > size.x + other.size.x || MathF.Abs(apart.y) > (size.y + other.size.y) * 0.7f + Number) return;
        float way = apart.y >= 0 ? Drift : -Drift;
        _addY = Maths.MoveTowards(_addY, way, 2 * Clock.deltaTime);
        other._addY = Maths.MoveTowards(other._addY, -way, 2 * Clock.deltaTime);
    }

    /// <summary>To the right, or to the left.</summary>
    internal void Swim(bool forward)
    {
        moveSpeed = forward ? MathF.Abs(moveSpeed) : -MathF.Abs(moveSpeed);
        if (_isForward == forward) return;
        _isForward = forward;
        SetComponentTowards();
    }

    public override void FixedUpdate()
    {
        if (fishEntity is null || _stop || fishEntity.isMain) return;
        if (!DrawIn(0.3f)) transform.Translate(moveSpeed * _defaultSpeed * Clock.deltaTime, _addY * Clock.deltaTime, 0);
        SetGradPosition();
    }

    /// <returns>Whether somebody has it in his mouth.</returns>
    protected bool DrawIn(float share)
    {
        if (_eatFish == null) return false;
        Vector3 at = transform.position, mouth = _eatFish.GetMouthPostion();
        transform.position = new Vector3(Maths.Lerp(at.x, mouth.x, share), Maths.Lerp(at.y, mouth.y, share), at.z);
        transform.localScale = Vector3.Lerp(transform.localScale, _eatScall, share);
        return true;
    }

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (!IsWall(other)) return;
        if (other.name is "LeftCube" or "RightCube") _addY = Chance.Range(-100, 100) * 0.01f;
        TurnBack(other);
    }

    // Who turns for another reason while it still touches a wall would swim through it and never come back.
    public override void OnTriggerStay2D(Collider2D other)
    {
        if (IsWall(other)) TurnBack(other);
    }

    bool IsWall(Collider2D other) => fishEntity is { isMain: false } && other.tag == "colider";

    void TurnBack(Collider2D wall)
    {
        switch (wall.name)
        {
            case "LeftCube": Swim(true); break;
            case "RightCube": Swim(false); break;
            case "upCube": _addY = -MathF.Abs(_addY); break;
            case "downCube": _addY = MathF.Abs(_addY); break;
        }
    }
}
