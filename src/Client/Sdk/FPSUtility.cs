namespace Utility;

/// <summary>Measures the frame rate over half seconds.</summary>
[ScriptSlots]
public class FPSUtility
{
    public const float fpsMeasurePeriod = 0.5f;

    public int m_FpsAccumulator;
    public float m_FpsNextPeriod;

    /// <summary>Frames a second in the last finished period.</summary>
    public uint currentFps { get; private set; }

    /// <summary>Since the last <see cref="Clean"/>; 0 while no period is finished.</summary>
    public uint m_nMinFps, m_nMaxFps, m_nFpsCount, m_nTotalFps;

    public void Start() => m_FpsNextPeriod = Clock.realtimeSinceStartup + fpsMeasurePeriod;

    public void Update()
    {
        m_FpsAccumulator++;
        if (Clock.realtimeSinceStartup <= m_FpsNextPeriod) return;
        currentFps = (uint)(m_FpsAccumulator / fpsMeasurePeriod);
        m_FpsAccumulator = 0;
        Start();
        m_nTotalFps += currentFps;
        m_nFpsCount++;
        m_nMinFps = m_nMinFps == 0 ? currentFps : Math.Min(m_nMinFps, currentFps);
        m_nMaxFps = Math.Max(m_nMaxFps, currentFps);
    }

    public void Clean() => m_nFpsCount = m_nTotalFps = m_nMinFps = m_nMaxFps = 0;

    public uint GetMinFps() => m_nMinFps;
    public uint GetMaxFps() => m_nMaxFps;
    public uint GetFpsCount() => m_nFpsCount;
    public uint GetTotalFps() => m_nTotalFps;
}
