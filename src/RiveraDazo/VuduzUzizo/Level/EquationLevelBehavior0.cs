namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>Every piece has a slot of its own, and a slot holds one piece.</summary>
public class EquationLevelBehavior0 : LevelBehavior
{
    /// <summary>The slots; each belongs to the piece with the same number.</summary>
    public List<Transform> poses;
    public List<GameObject> items;
    public GameObject LocalCanvas;

    /// <summary>Metres a second.</summary>
    public float speed = 1;

    /// <summary>The free slots.</summary>
    [NotStored] public List<Transform> tempPoses;
    readonly List<TargetController> controllers = new();

    public override void Start()
    {
        base.Start();
        tempPoses = new(poses);
        for (int i = 0; i < items.Count; i++)
        {
            var controller = items[i].AddComponent<TargetController>();
            (controller.targetPoses, controller.moveSpeed, controller.Info.id) = (tempPoses, speed, i);
            // From now on no other piece finds the slot, however long the way there is.
            controller.TryToTargetBack = info => tempPoses.Remove(info.targetPos);
            controllers.Add(controller);
        }
        EventManager.Instance.AddListener<TargetController.TargetInfo>(EventDefine.ONTARGET, OnTarget);
        EventManager.Instance.AddListener<TargetController.TargetInfo>(EventDefine.RESTART_TARGET_MOVE, OnLifted);
    }

    public override void OnDestroy()
    {
        EventManager.Instance.RemoveListener<TargetController.TargetInfo>(EventDefine.ONTARGET, OnTarget);
        EventManager.Instance.RemoveListener<TargetController.TargetInfo>(EventDefine.RESTART_TARGET_MOVE, OnLifted);
        base.OnDestroy();
    }

    void OnTarget(TargetController.TargetInfo info)
    {
        for (int i = 0; i < poses.Count; i++)
            if (controllers[i].Info.targetPos != poses[i] || items[i].transform.position != poses[i].position)
            {
                // All slots are taken, and not rightly: that must not pass in silence.
                if (tempPoses.Count == 0 && controllers.TrueForAll(HasArrived)) Wrong(info.targetPos.position);
                return;
            }
        foreach (TargetController controller in controllers) controller.enabled = false;
        if (LocalCanvas != null) LocalCanvas.SetActive(true);
        Solve();
    }

    static bool HasArrived(TargetController piece) => piece.Info.targetPos == null || piece.transform.position == piece.Info.targetPos.position;

    void OnLifted(TargetController.TargetInfo info)
    {
        if (info.targetPos != null && !tempPoses.Contains(info.targetPos)) tempPoses.Add(info.targetPos);
    }
}
