/// <summary>Lets bright things shine over their edges, and raises the contrast if wanted.</summary>
public class BloomStandalone : Component
{
    /// <summary>The shader's passes, in its order.</summary>
    enum Pass { Prefilter13, Prefilter4, Downsample13, Downsample4, UpsampleTent, UpsampleBox, LutGenHDR2D, Uber }

    const int k_MaxPyramidSize = 16, k_Lut2DSize = 32;
    const string ColorGradingKeyword = "COLOR_GRADING_HDR_2D", Result = "_TargetPool_TempRT", Bloom = "_BloomTex";
    const float MostLight = 65472;

    public float intensity = 3, threshold = 1, softKnee, diffusion = 7;
    public bool contrastEnabled = true;

    /// <summary>From −100 to 100.</summary>
    public float contrast;

    /// <summary>Wins over the values above.</summary>
    public PostProfile profile;

    [Stored] Shader shader;

    Material material;
    Camera camera;
    DrawCommands commands;
    RenderTarget lookup;
    bool m_OldContrastEnabled;
    static readonly string[] down = Names("_BloomMipDown"), up = Names("_BloomMipUp");

    static string[] Names(string name) => Enumerable.Range(0, k_MaxPyramidSize).Select(i => name + i).ToArray();

    public override void OnEnable() => Log.Info("BloomStandalone 已启用, frameCount: " + Clock.frameCount);

    public override void OnDisable()
    {
        Log.Info("BloomStandalone 已被禁用, frameCount: " + Clock.frameCount);
        if (camera != null && commands is not null) camera.RemoveCommands(CommandMoment.BeforeImageEffects, commands);
        // Null makes the next OnPreCull attach a new buffer; the material stays until OnDestroy.
        commands = null;
        if (lookup != null) Destroy(lookup);
        lookup = null;
    }

    public override void OnDestroy()
    {
        if (material != null) Destroy(material);
    }

    public override void OnPreCull()
    {
        ReadProfile();
        if (material == null)
        {
            Shader used = shader != null ? shader : Shader.Find("Bloom");
            material = new Material(used) { name = "PostProcess - " + used.name[(used.name.LastIndexOf('/') + 1)..] };
            // Set to the opposite so that the comparison below is sure to differ and gives the new
            // material its keyword state.
            m_OldContrastEnabled = !contrastEnabled;
        }
        if (m_OldContrastEnabled != contrastEnabled)
        {
            m_OldContrastEnabled = contrastEnabled;
            if (contrastEnabled) material.EnableKeyword(ColorGradingKeyword);
            else material.DisableKeyword(ColorGradingKeyword);
        }
        if (camera == null)
        {
            camera = GetComponent<Camera>();
            Shader.global.SetFloat("_RenderViewportScaleFactor", 1);
        }
        // Attached once per enabling; Record then refills the same buffer each time.
        if (commands is null) camera.AddCommands(CommandMoment.BeforeImageEffects, commands = new DrawCommands { name = "Post-processing" });
        Record();
    }

    /// <summary>
    /// Runs before each recording, so while a profile is set it overwrites values written to these
    /// fields. Without bloom settings the four values stay; without colour grading the contrast is
    /// switched off.
    /// </summary>
    void ReadProfile()
    {
        if (profile == null) return;
        if (profile.bloom is { } bloom) (intensity, threshold, softKnee, diffusion) = (bloom.intensity, bloom.threshold, bloom.softKnee, bloom.diffusion);
        contrastEnabled = profile.colorGrading?.active ?? false;
        if (profile.colorGrading is { } grading) contrast = grading.contrast;
    }

    /// <summary>
    /// The sRGB curve below 1 and a plain power from there on; both give 1 at 1, so there is no
    /// jump. 0.5 becomes about 0.214.
    /// </summary>
    static float Linear(float gamma) => gamma <= 0.04045f ? gamma / 12.92f : gamma < 1 ? MathF.Pow((gamma + 0.055f) / 1.055f, 2.4f) : MathF.Pow(gamma, 2.2f);

    /// <summary>How many times the picture is halved, and how far the last step reaches.</summary>
    public static (int levels, float sampleScale) Levels(int width, int height, float diffusion)
    {
        // For 960 by 540 and diffusion 7: log2 of 960 is about 9.91, less 3 is 6.91, so 6 levels
        // and a scale of 1.41. The scale takes up the fraction that whole levels cannot express. A
        // tiny picture still gets one level.
        float wanted = MathF.Log2(Math.Max(width, height)) + Math.Min(diffusion, 10) - 10, whole = MathF.Floor(wanted);
        return (Math.Clamp((int)whole, 1, k_MaxPyramidSize), 0.5f + wanted - whole);
    }

    void Record()
    {
        // The pyramid starts at half the camera's size, and no side falls below 1.
        int width = Math.Max(camera.pixelWidth / 2, 1), height = Math.Max(camera.pixelHeight / 2, 1);
        (int levels, float sampleScale) = Levels(width, height, diffusion);
        // The small addend keeps 0.25 / knee finite when softKnee or the threshold is 0.
        float light = Linear(threshold), knee = light * softKnee + 0.00001f;
        material.SetFloat("_SampleScale", sampleScale);
        material.SetVector("_Threshold", new Vector4(light, light - knee, knee * 2, 0.25f / knee));
        material.SetVector("_Params", new Vector4(Linear(MostLight), 0, 0, 0));
        // Intensity 0 gives 0, 3 gives about 0.23 and 10 gives 1.
        material.SetVector("_Bloom_Settings", new Vector4(sampleScale, MathF.Pow(2, intensity / 10) - 1, 0, levels));
        material.SetVector("_UVTransform", new Vector4(1, 1, 0, 0));

        commands.Clear();
        CommandPicture source = CommandPicture.cameraTarget;
        // Each step reads the one before: the camera's picture goes into down[0], down[0] into
        // down[1], and so on at half the size.
        for (int i = 0; i < levels; i++)
        {
            commands.TakeTemporary(down[i], width, height, TargetFormat.Half);
            commands.TakeTemporary(up[i], width, height, TargetFormat.Half);
            BlitFullscreenTriangle(source, down[i], (int)(i == 0 ? Pass.Prefilter4 : Pass.Downsample4));
            source = down[i];
            (width, height) = (Math.Max(width / 2, 1), Math.Max(height / 2, 1));
        }
        string result = down[levels - 1];
        // Climbs back from the smallest. With 3 levels, down[2] with down[1] goes into up[1], then
        // up[1] with down[0] into up[0]. With 1 level nothing runs and the result is down[0].
        for (int i = levels - 2; i >= 0; i--)
        {
            commands.SetGlobalTexture(Bloom, down[i]);
            BlitFullscreenTriangle(result, up[i], (int)Pass.UpsampleBox);
            result = up[i];
        }
        // Moves the name from down[0], where the loop left it, to the finished result for the last
        // pass.
        commands.SetGlobalTexture(Bloom, result);
        // Gives back all but the result, which the last pass still needs.
        for (int i = 0; i < levels; i++)
        {
            if (down[i] != result) commands.GiveBackTemporary(down[i]);
            if (up[i] != result) commands.GiveBackTemporary(up[i]);
        }
        if (contrastEnabled) RecordContrast();
        commands.TakeTemporary(Result, -1, -1);
        // Drawn into a second picture and copied back, so that the camera's picture is not read
        // and written in one drawing.
        BlitFullscreenTriangle(CommandPicture.cameraTarget, Result, (int)Pass.Uber);
        commands.GiveBackTemporary(result);
        commands.Copy(Result, CommandPicture.cameraTarget);
        commands.GiveBackTemporary(Result);
    }

    void RecordContrast()
    {
        // 1024 by 32; made once and kept until OnDisable, though its content is drawn anew in each
        // recording.
        if (lookup == null) lookup = new RenderTarget(k_Lut2DSize * k_Lut2DSize, k_Lut2DSize, TargetFormat.Half) { name = "Color Grading Strip Lut" };
        material.SetVector("_Lut2D_Params1", new Vector4(k_Lut2DSize, 0.5f / lookup.width, 0.5f / lookup.height, k_Lut2DSize / (k_Lut2DSize - 1f)));
        // −100 gives 0, 0 gives 1 and 100 gives 2.
        material.SetFloat("_Contrast", contrast / 100 + 1);
        commands.Fill(lookup, material, (int)Pass.LutGenHDR2D);
        material.SetVector("_Lut2D_Params2", new Vector4(1f / lookup.width, 1f / lookup.height, lookup.height - 1, 0));
        material.SetTexture("_Lut2D", lookup);
    }

    /// <summary>Records one drawing over a whole picture. What was there needs no keeping and no clearing: each drawing covers all of it.</summary>
    public void BlitFullscreenTriangle(CommandPicture source, CommandPicture destination, int pass) => commands.Copy(source, destination, material, pass);
}
