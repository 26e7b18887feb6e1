namespace RiveraDazo.ZadeDud.EatFish;

public partial class CEatFishFish
{
    /// <summary>Nearer than that it has arrived: by itself, and where it was sent.</summary>
    const float Near = 1.5f, There = 1;

    /// <summary>Degrees by which it may look beside its way, and the longest time in which it turns.</summary>
    const float Aside = 10, LongestTurn = 0.5f;
    const float Righting = 15;

    /// <summary>Tapped while he had his mouth full, or grew. Half of all quick taps come then: he stays, and goes there as soon as he can.</summary>
    Vector2? later;

    /// <summary>The fish that was tapped. Who bites another one on his way goes on to it.</summary>
    CEatFishFish wanted;

    /// <summary>Further behind him than that a fish is lost to him: he never turns back, but for the wanted one, when a bite has carried him past it.</summary>
    const float Lost = 1, Carried = 4;

    public override void Update()
    {
        // Who has won stays in the picture.
        if (FishType != EFishType.NormalEnemy && referee.isProgressFinish) return;
        if (later is { } goal && !(isEating || isBeingEat || isLevelUp)) GoOn(goal);
        if (isPlayer && !isInTut && Drift()) return;
        if (!canMove || !JudgeDestination(destination) || !JudegCanMove()) return;
        Vector3 turned = transform.eulerAngles;
        if (isPlayer && moveForward) transform.eulerAngles = new Vector3(turned.x, 0, turned.z);
        Vector3 way = (destination - transform.position).normalized;
        transform.position += way * speed * Clock.deltaTime;
        if (Vector3.Angle(transform.right, way) <= Aside) return;
        turned = transform.eulerAngles;
        transform.eulerAngles = new Vector3(turned.x, turned.y, turned.z + rotateAngle / MathF.Min(distance / speed, LongestTurn) * Clock.deltaTime);
    }

    /// <summary>The player swims on by himself, unless he is on his way to a tapped point.</summary>
    bool Drift()
    {
        Vector3 place = transform.position;
        if (Vector2.Distance(place, destination) < Near) isPointMove = false;
        else if (isPointMove) return false;
        transform.position = new Vector3(place.x + Maths.Clamp01(Clock.deltaTime), place.y, 0);
        if (MathF.Abs(transform.eulerAngles.z) > 1) transform.rotation = Rotation.Slerp(transform.rotation, Rotation.identity, Clock.fixedDeltaTime * Righting);
        return true;
    }

    public bool JudgeDestination(Vector3 d) => Vector3.Distance(d, transform.position) >= There;

    /// <summary>A busy player stays where he is, and goes on when he is free again.</summary>
    public bool JudegCanMove()
    {
        bool isFree = !(isEating || isBeingEat || isLevelUp || isHitWall);
        if (!isFree && isPlayer)
        {
            if (isPointMove && !isInTut) later ??= destination;
            destination = transform.position;
            isPointMove = false;
        }
        return isFree && speed != 0;
    }

    /// <summary>Forgets where he was sent.</summary>
    public void Stay()
    {
        (later, wanted) = (null, null);
        destination = transform.position;
    }

    /// <summary>The player's tap.</summary>
    public void OnPointerDown()
    {
        Vector2 point = Managers.cameras.mainCam.ScreenToWorldPoint(new Vector3(input.ped.position.x, input.ped.position.y, 0));
        if (referee.isInTut)
        {
            if (!referee.IsTaught(point))
            {
                Managers.messages.SendMessage(UIMessageType.EatFishShowTouch, null);
                return;
            }
            point = input.tutTargetPos;
        }
        Managers.messages.SendMessage(UIMessageType.HasInput, null);
        CEatFishFish tapped = referee.isInTut ? null : referee.FishAt(point), before = wanted;
        bool isLost = tapped != null && IsPast(tapped);
        if (isLost) tapped.Refuse();
        wanted = isLost ? null : tapped;
        Head(point, mayTurn: wanted != null && wanted == before);
        if (isEating || isLevelUp) later = point;
    }

    public bool IsPast(CEatFishFish other) => other.transform.position.x < transform.position.x - (other == wanted ? Carried : Lost);

    void GoOn(Vector2 goal)
    {
        if (wanted == null) Head(goal);
        else if (wanted.isBeingEat || IsPast(wanted)) later = null;
        else Head(wanted.transform.position, mayTurn: true);
    }

    void Head(Vector2 point, bool mayTurn = false)
    {
        later = null;
        Vector3 place = transform.position;
        moveForward = place.x < point.x;
        destination = moveForward || mayTurn ? new Vector3(point.x, point.y, 0) : new Vector3(place.x, point.y, place.z);
        if (JudgeDestination(destination) && JudegCanMove()) isPointMove = true;
        (direction, distance) = ((destination - place).normalized, Vector3.Distance(destination, place));
        rotateAngle = Vector3.Angle(transform.right, direction);
        if (Vector3.Cross(transform.right, direction).z < 0) rotateAngle = -rotateAngle;
    }
}
