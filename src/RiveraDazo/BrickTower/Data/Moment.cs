namespace BrickTower;

/// <summary>Waits that last as many frames in each match.</summary>
public static class Moment
{
    /// <summary>A hair less than asked: seconds that are whole frames would end now in one frame, now in the next, as the time is rounded. Then no match would go like the one before.</summary>
    public static object Seconds(float seconds) => Wait.Seconds(seconds - 0.002f);
}
