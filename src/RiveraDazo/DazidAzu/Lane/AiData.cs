namespace DazidAzu;

/// <summary>How somebody moved the slider in a race. Written as JSON, with these two names.</summary>
public class AiData
{
    /// <summary>Milliseconds since the start; one for each value.</summary>
    public List<double> Times { get; set; } = new();
    public List<float> SliderValues { get; set; } = new();

    public void AddStep(double time, float value)
    {
        Times.Add(time);
        SliderValues.Add(value);
    }
}
