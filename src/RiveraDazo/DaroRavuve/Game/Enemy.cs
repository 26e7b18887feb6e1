/*
 * Steers a computer player through MyFixedUpdate, which does nothing until GameStart has handed
 * over a step. Each call checks the present target, picks another if it is gone, and moves.
 * CheckTarget notes when the player is stuck on a crop with no better choice; from then on it also
 * heads for the human player. With nothing left to chase it clears isGameStart and stays idle
 * until the next GameStart.
 */
namespace vuskDaroRavuve.Scripts;

/// <summary>A computer player: goes for the farthest crop that it sees, and for the player when it stands still over one.</summary>
public class Enemy : Role
{
    const float TooClose = 0.7f, GiveUpTime = 5;

    bool isGameStart;
    StepCtrl myStep;
    Transform target;
    [NotStored] public AiEye aiEye;
    Vector3 lastDir;
    bool isTargetTooClose;
    float TargetTooCloseTime;

    /// <summary>Kept: nothing reads it.</summary>
    int aiDataLogic;

    public override void Init()
    {
        base.Init();
        aiEye = GetComponentInChildren<AiEye>();
    }

    public void GameStart(StepCtrl step) => (myStep, isGameStart) = (step, true);

    public void SetAiLogic(int aiDataLogic) => this.aiDataLogic = aiDataLogic;

    public void MyFixedUpdate()
    {
        if (!isGameStart || myStep == null) return;
        if (target != null) CheckTarget();
        if (target == null)
        {
            target = Pick();
            // While stuck it may go without a target for a time: noted at 12 s, it gives up once
            // the clock is past 17 s.
            if (target == null && isTargetTooClose && Clock.time - TargetTooCloseTime > GiveUpTime)
            {
                isGameStart = false;
                return;
            }
        }
        if (target != null) Move(target.position);
        if (isTargetTooClose) Move(LevelManager.Instance.currentStep.player.transform.position);
        else if (target == null) isGameStart = false;
    }

    void CheckTarget()
    {
        if (!myStep.IsStanding(target)) target = Pick();
        if (target == null) return;
        if (Vector3.Distance(target.position, transform.position) >= TooClose)
        {
            isTargetTooClose = false;
            return;
        }
        // It is nearly on the crop and the crop still stands. A different pick simply becomes the
        // target; the same one again means it is stuck, so the target is dropped and the time
        // noted anew.
        Transform other = Pick();
        if (other != target)
        {
            target = other;
            return;
        }
        target = null;
        (isTargetTooClose, TargetTooCloseTime) = (true, Clock.time);
    }

    Transform Pick()
    {
        // What the eye sees comes first; the step's own crops are asked only when it sees none.
        Transform seen = aiEye.GetOneSeeCrop();
        return seen != null ? seen : myStep.GetOneCrop();
    }

    void Move(Vector3 point)
    {
        // Measured from the scissor, which has to reach the crop, while CheckTarget measures from
        // the body.
        Vector3 way = point - myScissor.transform.position;
        // Goes a tenth of the way to the new direction with each call, so turns are gradual;
        // height is left out.
        lastDir = Vector3.Slerp(lastDir, SceneUtil.GetFollowPoint(Vector3.zero, way with { y = 0 }, 1), 0.1f);
        moveCtrl.Move(lastDir with { y = 0 });
    }
}
