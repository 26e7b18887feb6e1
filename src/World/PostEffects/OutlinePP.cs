/// <summary>Draws a coloured line around chosen objects, over all that one camera shows.</summary>
public class OutlinePP : Component
{
    const string Source = "_TempSourceRT", Mask = "_ExpandOrginTex", Wide = "_ExpandTex";

    /// <summary>
    /// Shared by all instances. Recycle empties an element before pushing it, so one taken from
    /// here has no renderers left in it.
    /// </summary>
    static readonly Stack<OutlineElement> outlineElementPool = new();

    /// <summary>Three passes: the shapes, the shapes widened, the picture with the line.</summary>
    public Material mat;
    public int outlineKernelSize = 1;
    public float outlineSize = 5;
    public Color outline_color = Color.red;

    readonly DrawCommands commands = new() { name = "OutlinePPCmdBuffer" };
    readonly List<OutlineElement> outlineElementList = new();
    readonly Dictionary<int, OutlineElement> outlineElementDict_key_instid = new();
    Camera camera;
    /// <summary>
    /// True when the recorded commands no longer match the colour or the list; Update then records
    /// anew and clears it.
    /// </summary>
    bool isDirty = true;

    public int outlineElementCount => outlineElementList.Count;

    public Color OutlineColor
    {
        get => outline_color;
        set => (outline_color, isDirty) = (value, true);
    }

    public override void Awake() => camera = GetComponent<Camera>();

    public override void OnDestroy()
    {
        if (camera != null) camera.RemoveCommands(CommandMoment.BeforeImageEffects, commands);
        commands.Clear();
        camera = null;
    }

    public void AddOutlineElement(int instID, List<Renderer> renderers)
    {
        OutlineElement element = outlineElementPool.TryPop(out OutlineElement free) ? free : new OutlineElement();
        (element.instID, element.ignoreDeactive) = (instID, false);
        // Copies the entries, so later changes to the caller's list do not show here.
        element.renderers.AddRange(renderers);
        outlineElementDict_key_instid[instID] = element;
        outlineElementList.Add(element);
        isDirty = true;
    }

    public void RemoveOutlineElement(int instID)
    {
        isDirty = true;
        if (!outlineElementDict_key_instid.Remove(instID)) return;
        // Those whose objects went by themselves have left the list already.
        int first = outlineElementList.FindIndex(e => e.instID == instID);
        if (first >= 0) Recycle(first);
    }

    public void ClearOutlineElements()
    {
        while (outlineElementList.Count > 0) Recycle(outlineElementList.Count - 1);
        outlineElementDict_key_instid.Clear();
        isDirty = true;
    }

    /// <summary>
    /// Leaves the dictionary alone: RemoveOutlineElement and ClearOutlineElements drop the id
    /// themselves, while after DrawShapes it stays until one of them is called.
    /// </summary>
    void Recycle(int at)
    {
        outlineElementList[at].renderers.Clear();
        outlineElementPool.Push(outlineElementList[at]);
        outlineElementList.RemoveAt(at);
    }

    public override void Update()
    {
        if (!isDirty) return;
        // Taken off first, so that the old line vanishes when there is nothing to draw, and the
        // buffer is not attached twice.
        camera.RemoveCommands(CommandMoment.BeforeImageEffects, commands);
        if (mat == null) Log.Error("Outline.mat == null");
        // isDirty stays true here, so each Update tries again until there is a material and an
        // element.
        if (mat == null || outlineElementCount == 0) return;
        camera.AddCommands(CommandMoment.BeforeImageEffects, commands);
        commands.Clear();
        commands.TakeTemporary(Source, -1, -1);
        // The last pass writes to the camera's picture and so needs a copy to read from.
        commands.Copy(CommandPicture.cameraTarget, Source);
        commands.TakeTemporary(Mask, -1, -1, TargetFormat.Single);
        commands.SetTarget(Mask);
        commands.ClearTarget(Color.black);
        DrawShapes();
        isDirty = false;
        commands.SetGlobalFloat("_OutlineKernelSize", outlineKernelSize);
        commands.SetGlobalFloat("_OutlineSize", outlineSize);
        // The same string names the temporary picture and the shader's texture.
        commands.SetGlobalTexture(Mask, Mask);
        commands.TakeTemporary(Wide, -1, -1, TargetFormat.Single);
        commands.Fill(Wide, mat, 1);
        commands.SetGlobalTexture(Wide, Wide);
        commands.SetGlobalTexture("_SrcTex", Source);
        commands.SetGlobalColor("_OutlineColor", outline_color);
        commands.Fill(CommandPicture.cameraTarget, mat, 2);
    }

    void DrawShapes()
    {
        // Backwards, because Recycle removes from the list and would shift entries not yet
        // visited.
        for (int i = outlineElementList.Count - 1; i >= 0; i--)
        {
            OutlineElement element = outlineElementList[i];
            foreach (Renderer renderer in element.renderers)
            {
                // One destroyed renderer gives up the whole element. Recycle clears the very list
                // being walked, so the break must follow at once; another step of the foreach
                // would throw.
                if (renderer == null)
                {
                    Recycle(i);
                    break;
                }
                if (element.ignoreDeactive || renderer.isActiveAndEnabled) commands.DrawRenderer(renderer, mat, 0, 0);
            }
        }
    }
}
