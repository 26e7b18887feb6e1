namespace vuskDaroRavuve.Scripts.UI;

/// <summary>The clock of a field.</summary>
public class StepSingleProcessView : MsgBehaviour
{
    /// <summary>Seconds for each field of the level.</summary>
    public float totalTime = 30;
}
