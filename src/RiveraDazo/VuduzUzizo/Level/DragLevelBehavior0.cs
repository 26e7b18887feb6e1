/*
 * Waits for ONTARGET, then moves blank in a straight line to moveTargetOfBlank and solves the
 * level on arrival. OnTarget sets the direction and moveBlank; Update does the moving, one unit
 * per second.
 */
namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>A thing that reaches its target sets something else moving.</summary>
public class DragLevelBehavior0 : LevelBehavior
{
    public Transform blank, moveTargetOfBlank;
    [NotStored] public bool moveBlank;
    [NotStored] public Vector3 moveDirOfBlank;

    public override void Start()
    {
        base.Start();
        EventManager.Instance.AddListener<TargetController.TargetInfo>(EventDefine.ONTARGET, OnTarget);
    }

    public override void OnDestroy()
    {
        EventManager.Instance.RemoveListener<TargetController.TargetInfo>(EventDefine.ONTARGET, OnTarget);
        base.OnDestroy();
    }

    void OnTarget(TargetController.TargetInfo info)
    {
        if (isStopped) return;
        moveDirOfBlank = (moveTargetOfBlank.position - blank.position).normalized;
        moveBlank = true;
    }

    public override void Update()
    {
        if (!moveBlank) return;
        Vector3 step = moveDirOfBlank * Clock.deltaTime, way = moveTargetOfBlank.position - blank.position;
        // True while the step is shorter than the way left. A step of 0.02 with 0.5 left gives
        // 0.0004 < 0.01 and moves; with 0.01 left, 0.0004 < 0.0002 fails and blank is put exactly
        // on the target.
        if (step.sqrMagnitude < Vector3.Dot(way, step))
        {
            blank.Translate(step);
            return;
        }
        blank.position = moveTargetOfBlank.position;
        moveBlank = false;
        Solve();
    }
}
