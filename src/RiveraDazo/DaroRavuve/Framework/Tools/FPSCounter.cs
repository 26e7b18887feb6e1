using static System.FormattableString;

namespace vuskDaroRavuve.Scripts.Framework.Tools;

/// <summary>Shows how many frames there are a second, on a label or at the edge of the screen.</summary>
public class FPSCounter : Component
{
    const float MeasurePeriod = 0.5f;

    static FPSCounter instance;

    public Label m_Text;
    int m_FpsAccumulator, m_CurrentFps;
    float m_FpsNextPeriod;
    public string currentText = "";

    public override void Awake()
    {
        if (instance == null)
        {
            instance = this;
            return;
        }
        gameObject.SetActive(false);
        Destroy(gameObject);
    }

    public override void Start()
    {
        m_FpsNextPeriod = Clock.realtimeSinceStartup + MeasurePeriod;
        if (m_Text != null) return;
        m_Text = new GameObject("fps", typeof(Label)).GetComponent<Label>();
        m_Text.transform.SetParent(gameObject.AddComponent<Canvas>().transform, false);
        m_Text.raycastTarget = false;
    }

    public override void Update() => m_FpsAccumulator++;

    public override void FixedUpdate()
    {
        if (Clock.realtimeSinceStartup <= m_FpsNextPeriod) return;
        m_CurrentFps = (int)(m_FpsAccumulator / MeasurePeriod);
        m_FpsAccumulator = 0;
        m_FpsNextPeriod += MeasurePeriod;
        currentText = Invariant($"{m_CurrentFps} FPS");
        m_Text.text = currentText;
    }
}
