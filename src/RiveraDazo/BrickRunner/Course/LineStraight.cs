using System.Globalization;
using Pellmark.Pool;

namespace BrickRunnerEnter;

/// <summary>A bonus lane: five gaps and a number.</summary>
public class LineStraight : Pooled_BehaviorUnit
{
    public TextMesh text;

    /// <summary>Coloured by the lane's number; at least four.</summary>
    public List<MeshRenderer> meshs = new();
    public List<CubeHoleNEW> cubeHoleNews = new();
    public List<ConfettiTrigger> confettiTriggers = new();
    public int index;

    /// <summary>What the prize is multiplied by for who gets here.</summary>
    public float worth => 1 + 0.1f * index;

    public static string Times(float worth) => (worth == 1 ? "1.0" : worth.ToString("G7", CultureInfo.InvariantCulture)) + "x";

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }
    protected override void OnUpdate() { }

    public void Init(int index)
    {
        this.index = index;
        text.text = Times(worth);
        for (int i = 0; i < 4; i++) meshs[i].material.color = new Color(1, 1 - 0.1f * index, 0, 1);
        foreach (CubeHoleNEW gap in cubeHoleNews) gap.Reset();
        foreach (ConfettiTrigger trigger in confettiTriggers) trigger.Reset();
    }
}
