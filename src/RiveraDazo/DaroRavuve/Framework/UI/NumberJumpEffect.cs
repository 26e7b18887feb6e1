using System.Globalization;

namespace vuskDaroRavuve.Scripts.Framework.Tools.UI;

/// <summary>Counts the text on its object from one whole number to another, also while the game stands still.</summary>
public class NumberJumpEffect : Component
{
    public int startNum, endNum;

    /// <summary>Seconds. Below a step nothing is shown.</summary>
    public float duration;

    /// <summary>"+{0}", say.</summary>
    public string format = "";

    /// <summary>Seconds between two numbers.</summary>
    public float stepTime = 0.05f;

    Label myText;
    RunningTask cor;

    public override void Awake() => myText = GetComponent<Label>();

    public override void OnEnable()
    {
        if (duration > JumpSteps.Least) Jump(format, startNum, endNum, duration, null);
    }

    public override void OnDestroy() => StopCor();

    public void Jump(string format, int startNum, int endNum, float duration, Action onComplete)
    {
        StopCor();
        cor = StartTask(JumpSteps.Run(startNum, endNum, duration, stepTime, number => myText.text = string.Format(CultureInfo.InvariantCulture, format, (int)number), onComplete));
    }

    public void StopCor() => StopTask(cor);
}
