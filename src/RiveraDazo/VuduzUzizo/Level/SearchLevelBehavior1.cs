namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>A light is dragged over the picture until it lies on what is looked for.</summary>
public class SearchLevelBehavior1 : LevelBehavior
{
    public SpriteMask Mask;
    public Transform Target;

    /// <summary>How far the middle of the light may be from it.</summary>
    public float limit = 0.1f;

    DragBehavior drag;

    public override void Start()
    {
        base.Start();
        drag = Mask.gameObject.AddComponent<DragBehavior>();
        drag.OnMouseDragCallBack = Jugde;
    }

    public void Jugde()
    {
        Bounds light = Mask.bounds;
        Vector3 goal = Target.position;
        if (!light.Contains(goal) || Vector3.Distance(light.center, goal) > limit) return;
        drag.enabled = false;
        if (Target.Find("Done").Exists(out Transform done)) done.gameObject.SetActive(true);
        Solve();
    }
}
