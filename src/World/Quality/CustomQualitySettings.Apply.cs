/*
 * Carries the wanted choices into the engine and reports the outcome. Apply is run by Start, by
 * Update while IsRunInEditor is set, or by a caller, and does nothing unless isDirty is set. It
 * sets detail, shadows, picture size, frame rate, edges and effects in one pass, from the fields
 * that the setters fill. Dump lists the choices beside the engine's present values, so before the
 * next Apply the two can differ. Describe lists the machine's facts, which Start logs.
 */
using System.Text;
using Settings = Engine.Quality;

public partial class CustomQualitySettings
{
    const string BestShaders = "_CUSTOM_QL_300";

    /// <summary>The engine's lowest.</summary>
    const int ShadowResolution = 512;

    /// <summary>
    /// Used by Dump alone, which empties it again before it returns.
    /// </summary>
    readonly StringBuilder strBuilder = new();

    public void Apply()
    {
        if (!isDirty) return;
        // Once this is false, further calls cost next to nothing, which lets Update call Apply in
        // each frame.
        isDirty = false;
        (Settings.shaderDetail, Settings.graphicsTier, Settings.bonesPerPoint, Settings.pixelLights) = qualityLevel switch
        {
            eQualityLevel.VeryLow => (100, 1, 1, 1),
            eQualityLevel.Low => (200, 1, 2, 1),
            eQualityLevel.Medium => (200, 2, 4, 2),
            _ => (300, 3, 4, 4),
        };
        // The keyword is global and stays on until it is disabled, so leaving High must turn it
        // off.
        if (qualityLevel == eQualityLevel.High) Shader.EnableKeyword(BestShaders);
        else Shader.DisableKeyword(BestShaders);

        Settings.shadows = shadowQuality != eShadowsQuality.Disabled;
        // With shadows off, the values below keep what they had, since nothing is drawn with them.
        if (Settings.shadows)
        {
            Settings.softShadows = shadowQuality == eShadowsQuality.High;
            Settings.shadowResolution = ShadowResolution;
            // Disabled cannot get here, so the last case stands for High. Size is the same for all
            // three; they differ in reach, and High alone is soft.
            Settings.shadowDistance = shadowQuality switch { eShadowsQuality.Low => 10, eShadowsQuality.Medium => 20, _ => 50 };
        }

        // Measure must have run before, because the size is worked out from the fields that it
        // fills.
        GetFullResolution(out int width, out int height);
        Screen.SetResolution(width, height);
        Screen.fullScreen = true;
        // SavePower and Medium both end at 30.
        Clock.targetFrameRate = frameRate == eFrameRate.High ? 45 : 30;
        // Needs both the toggle and High quality: with aaToggle On at Medium quality the result is
        // still 1.
        Settings.antiAliasing = aaToggle == eAAToggle.On && qualityLevel == eQualityLevel.High ? 2 : 1;
        // Stands last, so that a missing profile skips nothing but the effects.
        if (ppProfile == null) return;
        foreach (PostEffect effect in ppProfile.effects) effect.active = ppToggle == ePPToggle.On;
    }

    public string Dump()
    {
        // Adds one "name:value" line, for example "aaToggle:On".
        void Line(string name, object value) => strBuilder.Append(name).Append(':').Append(value).Append('\n');
        Line("preset", preset);
        Line("qualityLevel", qualityLevel);
        Line("shadowQuality", shadowQuality);
        Line("resolution", resolution);
        Line("frameRate", frameRate);
        Line("aaToggle", aaToggle);
        Line("ppToggle", ppToggle);
        Line("shaderDetail", Settings.shaderDetail);
        Line("graphicsTier", Settings.graphicsTier);
        Line("bonesPerPoint", Settings.bonesPerPoint);
        Line("pixelLights", Settings.pixelLights);
        // Shadows are tested first, because softShadows keeps its last value while they are off.
        Line("shadows", !Settings.shadows ? ShadowKind.None : Settings.softShadows ? ShadowKind.Soft : ShadowKind.Hard);
        Line("shadowResolution", Settings.shadowResolution);
        Line("shadowDistance", Settings.shadowDistance);
        Line("is_greator_1920p", is_greator_1920p);
        Line("src_normal_w", src_normal_w);
        Line("src_normal_h", src_normal_h);
        // The size that the screen really has, which may differ from src_normal_w and src_normal_h
        // after a share was taken.
        strBuilder.Append("width:").Append(Screen.width).Append(" height:").Append(Screen.height).Append('\n');
        Line("targetFrameRate", Clock.targetFrameRate);
        Line("antiAliasing", Settings.antiAliasing);
        string text = strBuilder.ToString();
        // Without this the next Dump would begin with the text of this one.
        strBuilder.Clear();
        return text;
    }

    /// <summary>The machine, for a log that people send in. What OpenGL 3.3 cannot do or tell stands as False or 0.</summary>
    static string Describe()
    {
        // Only the device name depends on it here; the graphics memory, which is 0 without a card,
        // comes from DeviceFacts.
        bool card = !Device.drawsInSoftware;
        (string, object)[] facts =
        [
            ("batteryLevel", Device.batteryLevel), ("batteryStatus", Device.batteryState), ("operatingSystem", Device.operatingSystem), ("operatingSystemFamily", Application.platform),
            ("processorType", Device.processorType), ("processorFrequency", Device.processorFrequency), ("processorCount", Device.processorCount), ("systemMemorySize", Device.totalMemory),
            ("deviceUniqueIdentifier", Device.id), ("deviceName", Device.name), ("deviceModel", Device.model), ("supportsAccelerometer", false), ("supportsGyroscope", false),
            ("supportsLocationService", false), ("supportsVibration", false), ("supportsAudio", true), ("deviceType", "Desktop"), ("graphicsMemorySize", DeviceFacts.Read().graphicsMemory),
            ("graphicsDeviceName", card ? "OpenGL" : "software"), ("graphicsDeviceVendor", ""), ("graphicsDeviceID", 0), ("graphicsDeviceVendorID", 0), ("graphicsDeviceType", "OpenGLCore"),
            ("graphicsUVStartsAtTop", false), ("graphicsDeviceVersion", "OpenGL 3.3"), ("graphicsShaderLevel", DeviceFacts.Read().shaderLevel), ("graphicsMultiThreaded", false),
            ("supportsShadows", true), ("supportsRawShadowDepthSampling", true), ("supportsMotionVectors", false), ("supports3DTextures", true), ("supports2DArrayTextures", true),
            ("supports3DRenderTextures", false), ("supportsCubemapArrayTextures", false), ("copyTextureSupport", "None"), ("supportsComputeShaders", false), ("supportsInstancing", true),
            ("supportsHardwareQuadTopology", false), ("supports32bitsIndexBuffer", true), ("supportsSparseTextures", false), ("supportedRenderTargetCount", 1),
            ("supportsMultisampledTextures", true), ("supportsMultisampleAutoResolve", true), ("supportsTextureWrapMirrorOnce", false), ("usesReversedZBuffer", false), ("npotSupport", "Full"),
            ("maxTextureSize", 16384), ("maxCubemapSize", 0), ("supportsAsyncCompute", false), ("supportsAsyncGPUReadback", false), ("supportsMipStreaming", false),
        ];
        // The heading comes first, then one indented line for each fact, such as
        // "supportsAudio:True".
        return string.Join("\n", facts.Select(f => "\t" + f.Item1 + ":" + f.Item2).Prepend("SystemInfo:"));
    }
}
