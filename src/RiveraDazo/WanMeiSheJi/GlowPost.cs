namespace WanMeiSheJi;

/// <summary>
/// On the camera: draws all that glows in flat colours into a picture of its own, blurs this and adds it to what the camera
/// shows. The halo is one frame old.
/// </summary>
public class GlowPost : Component
{
    const string Between = "_TempImage";

    /// <summary>How often the picture is blurred. A change counts from the next time this is enabled.</summary>
    public int samplingIteration = 3;
    public float glowStrength = 1, glowWidth = 3;

    /// <summary>How much wider each blur is than the one before.</summary>
    public float glowAdd = 1;

    /// <summary>The camera gives its depth to shaders.</summary>
    public bool needsDepth = true;

    [NotStored] public List<GlowRenderer> renderers = new();

    /// <summary>A flat colour; a blur along "_Dir"; "_AddTex" on top of what is there.</summary>
    public Shader postRenderColor, blur, add;
    [NotStored] public Material blurMat, addMat;
    [NotStored] public Camera cam;
    [NotStored] public DrawCommands blendCmd, drawObjsCmd, blurCmd;
    [NotStored] public RenderTarget colorTexture;

    /// <summary>One for each thing that glows; they are used again.</summary>
    readonly List<Material> colors = new();

    public override void OnEnable()
    {
        cam = GetComponent<Camera>();
        if (needsDepth) cam.depthTextureMode |= DepthTexture.Depth;
        (blurMat, addMat) = (new Material(blur), new Material(add));
        colorTexture = RenderTarget.Borrow(cam.pixelWidth, cam.pixelHeight);

        blurCmd = new DrawCommands { name = "模糊处理" };
        blurCmd.TakeTemporary(Between, -1, -1);
        float step = 1;
        for (int pass = 0; pass < samplingIteration; pass++, step += glowAdd)
        {
            blurCmd.SetGlobalVector("_Dir", new Vector4(0, step, 0, 0));
            blurCmd.Copy(colorTexture, Between, blurMat);
            blurCmd.SetGlobalVector("_Dir", new Vector4(step, 0, 0, 0));
            blurCmd.Copy(Between, colorTexture, blurMat);
        }
        blurCmd.SetGlobalTexture("_AddTex", colorTexture);
        cam.AddCommands(CommandMoment.BeforeImageEffects, blurCmd);

        blendCmd = new DrawCommands { name = "叠加颜色" };
        blendCmd.Fill(CommandPicture.cameraTarget, addMat, 0);
        cam.AddCommands(CommandMoment.BeforeImageEffects, blendCmd);

        drawObjsCmd = new DrawCommands { name = "绘制发光物体" };
        cam.AddCommands(CommandMoment.AtEnd, drawObjsCmd);
    }

    public override void LateUpdate()
    {
        SetProperties();
        DrawObjects();
    }

    void SetProperties()
    {
        blurMat.SetFloat("_SamplingIteration", samplingIteration);
        blurMat.SetFloat("_Width", glowWidth);
        blurMat.SetFloat("_Strength", glowStrength);
    }

    /// <summary>Writes down what the camera does once its picture is done.</summary>
    void DrawObjects()
    {
        drawObjsCmd.Clear();
        drawObjsCmd.SetTarget(colorTexture);
        drawObjsCmd.ClearTarget(Color.clear);
        drawObjsCmd.ClearDepth();
        foreach ((int i, GlowRenderer glowing) in renderers.Index())
        {
            if (!glowing.isActiveAndEnabled || !glowing.meshRenderer.enabled) continue;
            while (colors.Count <= i) colors.Add(new Material(postRenderColor));
            colors[i].SetFloat("_Scale", glowing.scale);
            colors[i].SetColor("_Color", glowing.color);
            drawObjsCmd.DrawRenderer(glowing.meshRenderer, colors[i], 0, 0);
        }
    }

    public override void OnDisable()
    {
        cam.RemoveCommands(CommandMoment.BeforeImageEffects, blurCmd);
        cam.RemoveCommands(CommandMoment.BeforeImageEffects, blendCmd);
        cam.RemoveCommands(CommandMoment.AtEnd, drawObjsCmd);
        RenderTarget.GiveBack(colorTexture);
        colorTexture = null;
    }
}
