/// <summary>Names the figure and the motion of a picture for scripts; it loads nothing itself.</summary>
[ScriptSlots]
public class SkeletonGraphicABReseter : Component
{
    [NotStored] public Graphic skg;
    public string skeletonDataPath = "";
    public string animName = "";
    public bool loop;
    public float timeScale = 1;

    public override void Start() => skg = GetComponent<Graphic>();
}
