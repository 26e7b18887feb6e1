using System.Collections;
using RiveraDazo.ZadeDud.Utilities;

namespace RiveraDazo.ZadeDud;

/// <summary>Waits until the player crosses the line that it watches, and rushes along it.</summary>
public class PRHurting : Component
{
    /// <summary>Seconds a unit between the two, and those in which it rests.</summary>
    const float Pace = 2, Rest = 2, Tick = 0.1f;

    /// <summary>It rushes, or rests after that.</summary>
    [NotStored] public bool hasTarget;

    /// <summary>Kept for the templates.</summary>
    public bool isArvive;
    [NotStored] public Vector2 endPos;

    public void Init(Vector2 endPos) => this.endPos = endPos;

    public override void Update() => DetectPlayer();

    public void DetectPlayer()
    {
        if (hasTarget || !Physics.Linecast(transform.position, endPos, out RayHit hit, LayerUtils.GetFD_PullRope_PlayerMask())) return;
        float distance = Vector2.Distance(transform.position, hit.transform.position);
        Vector2 place = transform.position, target = ((PRGameMgr)Managers.referee)._pathFinder.grid.Reach(place, endPos)[^1];
        if (target == place) return;
        hasTarget = true;
        Vector3 angles = transform.eulerAngles;
        if (target.x != place.x) transform.eulerAngles = new Vector3(angles.x, target.x < place.x ? 180 : 0, angles.z);
        transform.TweenPosition(target, Pace * distance).OnEnd(() => StartTask(Calm()));
    }

    IEnumerator Calm()
    {
        for (float left = Rest; left > Tick / 2; left -= Tick) yield return Wait.Seconds(Tick);
        hasTarget = false;
    }
}
