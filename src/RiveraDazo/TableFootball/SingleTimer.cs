namespace RiveraDazo.TableFootball;

/// <summary>Counts up, and says how much of its time is over.</summary>
[Serializable]
public struct SingleTimer(float maxTime, float step)
{
    public float timer = 0, maxTime = maxTime;

    /// <summary>Above 0 the share moves in so many jumps.</summary>
    public float step = step;

    public readonly float T => Maths.Clamp01(step > 0 ? MathF.Floor(step * timer / maxTime) / step : timer / maxTime);
    public readonly float Step => step;

    public void Update(float seconds) => timer += seconds;
    public void Reset() => timer = 0;
    public void Compelete() => timer = maxTime;
}
