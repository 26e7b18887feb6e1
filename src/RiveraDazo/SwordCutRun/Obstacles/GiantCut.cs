namespace SwordCutRun;

/// <summary>The feast of a win: switched on, the giant fruit falls in two.</summary>
public class GiantCut : Component
{
    const float Seconds = 1.1f, Lean = 66, Apart = 1.9f;

    public MeshRenderer whole, left, right;
    public Material flesh;

    public override void OnEnable()
    {
        whole.enabled = false;
        (left.sharedMesh, right.sharedMesh) = GameMgr.Instance.GetComponent<Knife>().Cut(whole.sharedMesh);
        left.sharedMaterials = right.sharedMaterials = [.. whole.sharedMaterials, flesh];
        Fall(left.transform, -1);
        Fall(right.transform, 1);
    }

    /// <param name="side">-1 is left.</param>
    static void Fall(Transform half, int side)
    {
        half.TweenLocalRotation(new Vector3(0, -side * Lean, 0), Seconds).Ease(Ease.BounceOut);
        half.TweenLocalPosition(new Vector3(side * Apart, 0, 0), Seconds).Ease(Ease.BackOut);
    }
}
