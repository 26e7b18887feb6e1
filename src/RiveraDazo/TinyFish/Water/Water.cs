using System.Threading;

namespace RiveraDazo.TinyFish;

/// <summary>A surface with waves that a thread of its own works out. Its material reads their slopes from "_WaterUV".</summary>
public class Water : Component
{
    public int m_texWidth = 512, m_texHeight = 512;

    /// <summary>Taps are looked for in its view.</summary>
    public Camera m_waterCam;

    Picture m_waterTexture;
    Material m_waterMatrial;
    WaterField field;

    /// <summary>Of the last whole pass; both threads take it in turn.</summary>
    Color32[] shown;
    int splashes;

    /// <summary>Milliseconds between two passes.</summary>
    volatile int time;
    volatile bool f = true;

    public override void Start()
    {
        m_waterTexture = new Picture(m_texWidth, m_texHeight);
        m_waterMatrial = GetComponent<Renderer>().material;
        Log.Info("m_waterMatrial==" + m_waterMatrial.name);
        field = new WaterField(m_texWidth, m_texHeight);
        shown = new Color32[m_texWidth * m_texHeight];
        m_waterMatrial.SetTexture("_WaterUV", m_waterTexture);
        Background.Start("water", Simulate);
    }

    public override void Update()
    {
        lock (field) m_waterTexture.SetPixels(shown);
        m_waterTexture.Apply();
        if (Input.GetMouseButtonDown(0) && Physics.Raycast(m_waterCam.ScreenPointToRay(Input.mousePosition), out _))
        {
            Log.Info("我点击了！！！！");
            Interlocked.Increment(ref splashes);
        }
        time = (int)(Clock.unscaledDeltaTime * 1000);
    }

    void Simulate()
    {
        while (f)
        {
            Thread.Sleep(Math.Max(1, time));
            if (Interlocked.Exchange(ref splashes, 0) > 0) field.Splash();
            field.Pass();
            lock (field)
                for (int i = 0; i < shown.Length; i++) shown[i] = field.allColor[i];
        }
    }

    public override void OnDestroy() => f = false;
}
