/*
 * Keeps an animal walking from spot to spot, as GoOn hands itself to Move to be called on arrival.
 * While the game is being played, Update runs the current tween at triple speed until speedUpTime
 * has passed since the tool was last near.
 */
namespace Chores;

/// <summary>An animal that wanders about, and hurries while the tool is close and a little longer.</summary>
public class AnimalMoveComponent : AnimalWalk
{
    const float Never = 1L << 31, Hurry = 3;

    float curSpeedUpTime = Never;

    public override void Awake()
    {
        base.Awake();
        animator.SetBool(Walk, true);
        _curState = AnimalState.Moving;
        GoOn();
    }

    void GoOn()
    {
        _tweener?.Stop();
        Move(GoOn);
    }

    public override void Update()
    {
        if (GameManager.Instance.State != GameState.Playing) return;
        if (curSpeedUpTime < speedUpTime)
        {
            curSpeedUpTime += Clock.deltaTime;
            _tweener.Speed(Hurry);
        }
        else
        {
            curSpeedUpTime = Never;
            _tweener.Speed(1);
        }
        // Starting again from 0 each frame keeps it hurrying while the tool stays.
        if (isToolNear && _tweener.isPlaying) curSpeedUpTime = 0;
    }
}
