/// <summary>Rates the machine and asks no more of it than it can give. Setters only note what is wanted; <see cref="Apply"/> does it.</summary>
public partial class CustomQualitySettings : Component
{
    const string HolderName = "CustomQualitySettings";

    /// <summary>Pixels of the long side; more are not drawn.</summary>
    const int LongSide = 1920;

    /// <summary>
    /// Share of each side that weak machines keep: 1920 by 1080 becomes 1632 by 918.
    /// </summary>
    const float Reduced = 0.85f;

    /// <summary>
    /// The one that counts. Both Inst and Register set it, whichever comes first.
    /// </summary>
    static CustomQualitySettings _inst;

    public PostProfile ppProfile;
    public ePreset preset;
    public eQualityLevel qualityLevel;
    public eShadowsQuality shadowQuality;
    public eResolution resolution;
    public eFrameRate frameRate;
    public eAAToggle aaToggle;
    public ePPToggle ppToggle;
    public eDeviceLevel deviceLevel;

    /// <summary>Applies changes in each frame.</summary>
    public bool IsRunInEditor;
    /// <summary>
    /// True from the beginning, so that the Apply in Start does its work even if no setter was
    /// called.
    /// </summary>
    public bool isDirty = true;
    public int src_normal_w, src_normal_h;
    public bool is_greator_1920p;
    public int src_double_downsample_w, src_double_downsample_h;

    public static CustomQualitySettings Inst
    {
        get
        {
            // The first use makes the holder. Its own Start then finds itself through Register and
            // goes on as usual.
            if (_inst != null) return _inst;
            _inst = new GameObject(HolderName).AddComponent<CustomQualitySettings>();
            Persist(_inst);
            return _inst;
        }
    }

    public override void Start()
    {
        // A second one stops here and neither measures, rates nor applies anything.
        if (!Register()) return;
        Persist(this);
        Engine.Quality.shadowCascades = 1;
        Application.verticalSync = 0;
        // Must come before Apply, which resizes the screen; measured afterwards, the smaller
        // picture would be taken for the full size.
        Measure(Screen.width, Screen.height);
        string machine = Describe();
        // Must also come before Apply, as GetFullResolution reads deviceLevel. The rating changes
        // no choices by itself; SetInfoByDeviceLevel does that when it is called.
        deviceLevel = DeviceFacts.Read().Rate();
        Apply();
        Log.Info("Analysic Device Config : " + machine);
        Log.Info("Analysic Device Level : " + deviceLevel);
    }

    /// <summary>False when another one counts: by now it may have made the picture smaller, which must not be measured again.</summary>
    bool Register()
    {
        // The first to register takes the known name, by which later ones find it below.
        if (_inst == null) name = HolderName;
        else
        {
            GameObject holder = GameObject.Find(HolderName);
            // The holder's component is the one that counts, so the answer is true for itself and
            // false for a newcomer.
            if (holder != null && holder.GetComponent<CustomQualitySettings>() == _inst) return _inst == this;
            // Reached if no object of that name holds _inst; the old one is destroyed and this one
            // takes its place.
            Destroy(_inst);
        }
        _inst = this;
        return true;
    }

    /// <summary>Finds the sizes that pictures may have on a screen.</summary>
    public void Measure(int width, int height)
    {
        // The longer side decides, and a square falls to the height test. 3840 by 2160 gives 0.5,
        // so 1920 by 1080; 1280 by 720 stays as it is. The cast matters, as whole numbers would
        // divide to 0.
        float scale = width > height && width > LongSide ? LongSide / (float)width : height > LongSide ? LongSide / (float)height : 1;
        is_greator_1920p = scale != 1;
        (src_normal_w, src_normal_h) = is_greator_1920p ? (Up(width * scale), Up(height * scale)) : (width, height);
        (src_double_downsample_w, src_double_downsample_h) = (Up(src_normal_w * Reduced), Up(src_normal_h * Reduced));
    }

    /// <summary>
    /// Rounding up keeps a side that is above 0 from shrinking to 0.
    /// </summary>
    static int Up(float size) => (int)MathF.Ceiling(size);

    public override void Update()
    {
        // Without the flag, changed choices wait until something calls Apply.
        if (IsRunInEditor) Apply();
    }

    void Set<T>(ref T choice, T value) where T : Enum
    {
        // An equal value leaves isDirty alone, so setting the same choice again causes no new
        // Apply work.
        if (choice.Equals(value)) return;
        choice = value;
        isDirty = true;
    }

    public void SetQualityLevel(eQualityLevel value) => Set(ref qualityLevel, value);
    public void SetShadowQuality(eShadowsQuality value) => Set(ref shadowQuality, value);
    public void SetResolution(eResolution value) => Set(ref resolution, value);
    public void SetFrameRate(eFrameRate value) => Set(ref frameRate, value);
    public void SetAA(eAAToggle value) => Set(ref aaToggle, value);
    public void SetPP(ePPToggle value) => Set(ref ppToggle, value);

    /// <summary>
    /// Goes through the setters, so isDirty is raised only if at least one of the six really
    /// changes.
    /// </summary>
    void Choose(eQualityLevel level, eShadowsQuality shadows, eResolution size, eFrameRate rate, eAAToggle edges, ePPToggle effects)
    {
        SetQualityLevel(level);
        SetShadowQuality(shadows);
        SetResolution(size);
        SetFrameRate(rate);
        SetAA(edges);
        SetPP(effects);
    }

    public void SetInfoByDeviceLevel(eDeviceLevel level)
    {
        // Unknow has no case, so a machine that could not be rated keeps its present choices.
        switch (level)
        {
            // Even the weakest rating asks for Low; VeryLow quality comes from the
            // ReferPerformance preset.
            case eDeviceLevel.VeryLow: Choose(eQualityLevel.Low, eShadowsQuality.Disabled, eResolution.Low, eFrameRate.SavePower, eAAToggle.Off, ePPToggle.Off); break;
            case eDeviceLevel.Low: Choose(eQualityLevel.Low, eShadowsQuality.Low, eResolution.Low, eFrameRate.Medium, eAAToggle.Off, ePPToggle.Off); break;
            case eDeviceLevel.Medium: Choose(eQualityLevel.Medium, eShadowsQuality.Medium, eResolution.Medium, eFrameRate.Medium, eAAToggle.On, ePPToggle.On); break;
            case eDeviceLevel.High: Choose(eQualityLevel.High, eShadowsQuality.High, eResolution.Src, eFrameRate.High, eAAToggle.On, ePPToggle.On); break;
        }
    }

    public void SetPreset(ePreset preset)
    {
        // Choosing the present preset again does nothing, so choices that were since changed one
        // by one are kept.
        if (this.preset == preset) return;
        // The field needs "this", as the parameter hides it. Custom has no case below: it is noted
        // and marks the settings dirty, but the other choices stay.
        Set(ref this.preset, preset);
        switch (preset)
        {
            case ePreset.ReferPerformance: Choose(eQualityLevel.VeryLow, eShadowsQuality.Disabled, eResolution.Low, eFrameRate.SavePower, eAAToggle.Off, ePPToggle.Off); break;
            case ePreset.LowQuality: Choose(eQualityLevel.Low, eShadowsQuality.Medium, eResolution.Low, eFrameRate.Medium, eAAToggle.Off, ePPToggle.On); break;
            case ePreset.MediumQuality: Choose(eQualityLevel.Medium, eShadowsQuality.High, eResolution.Medium, eFrameRate.Medium, eAAToggle.Off, ePPToggle.On); break;
            case ePreset.HighQuality: Choose(eQualityLevel.High, eShadowsQuality.High, eResolution.Src, eFrameRate.High, eAAToggle.On, ePPToggle.On); break;
        }
    }

    /// <summary>The size of the picture that the present choices give.</summary>
    public void GetFullResolution(out int w, out int h)
    {
        // Weak machines start from the reduced size; Unknow does not count as weak.
        bool isWeak = deviceLevel is eDeviceLevel.VeryLow or eDeviceLevel.Low;
        (w, h) = isWeak ? (src_double_downsample_w, src_double_downsample_h) : (src_normal_w, src_normal_h);
        // From 1632 by 918, Low gives 1224 by 688, with the half pixel cut off, and Medium 816 by
        // 459. A value outside the enum gives 0, which below means the normal size, even on a weak
        // machine.
        float share = resolution switch { eResolution.Low => 0.75f, eResolution.Medium => 0.5f, eResolution.Src => 1, _ => 0 };
        (w, h) = share == 0 ? (src_normal_w, src_normal_h) : ((int)(w * share), (int)(h * share));
    }
}
