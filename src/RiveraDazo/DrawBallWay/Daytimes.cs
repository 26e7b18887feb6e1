namespace DrawBallWay;

/// <summary>Each few levels the haze over the sea and the clouds have another colour.</summary>
public class Daytimes : Component
{
    /// <summary>Levels that share a light.</summary>
    const int Levels = 2;

    [Stored("parts")] SpriteRenderer[] parts = [];
    [Stored("colors")] Color[] colors = [];

    public override void Start()
    {
        Color light = colors[(LevelEnter.LevelID - 1) / Levels % colors.Length];
        foreach (SpriteRenderer part in parts) part.color = light;
    }
}
