using System.Collections;

namespace RiveraDazo.ZadeDud;

/// <summary>Swims to and fro between two places, point by point, and turns where a rope has cut its way.</summary>
public class PRPatrol : Component
{
    const int Tries = 4;

    /// <summary>Seconds a unit, and those in which it rests when all is closed.</summary>
    const float Pace = 2, Rest = 1, Tick = 0.1f;

    // Kept for the templates.
    public bool hasTarget, isArvive;
    [NotStored] public Vector2 endPos, startPos;

    /// <summary>The end to which it swims.</summary>
    [NotStored] public PatrolPlaceType currentType;
    Tween t;
    Vector2 target;

    /// <summary>Ways that were closed, in a row.</summary>
    int tryTime;
    bool isResting;

    static PRGameMgr referee => (PRGameMgr)Managers.referee;
    Vector2 place => transform.position;

    public void Init(Vector2 startPos, Vector2 endPos)
    {
        (this.startPos, this.endPos, currentType) = (startPos, endPos, PatrolPlaceType.End);
        StartToward();
    }

    public void StartToward()
    {
        target = place;
        referee.GetPathForEnemy(place, endPos, out List<Vector2> positions);
        SelectPath(positions);
        if (positions.Count > 0) Move(positions[0]);
    }

    public void SelectPath(List<Vector2> positions) { if (positions.Count > 0 && positions[0] == place) positions.RemoveAt(0); }

    public void Move(Vector2 target)
    {
        (tryTime, this.target) = (0, target);
        if ((Vector3)target == transform.position) return;
        Face(target);
        t = transform.TweenPosition(target, Pace * Vector2.Distance(place, target)).Ease(Ease.CubicIn).OnEnd(() => { if (gameObject.activeInHierarchy) Check(); });
    }

    void Face(Vector2 target)
    {
        Vector3 angles = transform.eulerAngles;
        if (target.x != place.x) transform.eulerAngles = new Vector3(angles.x, place.x > target.x ? 180 : 0, 0);
        else if (target.y != place.y) transform.eulerAngles = new Vector3(angles.x, 0, place.y > target.y ? -90 : 90);
    }

    public void Check()
    {
        while (tryTime < Tries)
        {
            bool isToEnd = currentType == PatrolPlaceType.End;
            Vector2 goal = isToEnd ? endPos : startPos;
            if (place != goal && referee.GetPathForEnemy(place, goal, out List<Vector2> positions))
            {
                SelectPath(positions);
                if (positions.Count > 0)
                {
                    Move(positions[0]);
                    return;
                }
            }
            currentType = isToEnd ? PatrolPlaceType.Start : PatrolPlaceType.End;
            tryTime++;
        }
        StartTask(TryLater());
    }

    IEnumerator TryLater()
    {
        isResting = true;
        for (float left = Rest; left > Tick / 2; left -= Tick) yield return Wait.Seconds(Tick);
        isResting = false;
        tryTime = 0;
        Check();
    }

    public void Pause() => t?.Stop();

    /// <summary>A step that still runs goes on alone, or two would drive the fish.</summary>
    public void Resume()
    {
        if (isResting || t?.isPlaying == true) return;
        if (target == place) Check();
        else Move(target);
    }
}
