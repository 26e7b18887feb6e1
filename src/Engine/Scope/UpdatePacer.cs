namespace Engine;

/// <summary>
/// While a mini-game is open, the client updates 60 times a second whatever the display does, because games count frames.
/// This decides how many updates the next picture gets; none means that the last picture stays.
/// </summary>
public sealed class UpdatePacer
{
    /// <summary>The step of every update, in seconds.</summary>
    public const double Step = 1 / 60.0;

    /// <summary>A slower machine drops what is more than this.</summary>
    const int Most = 4;

    // An update may come this share early: on a 60 Hz display the pictures come a little unevenly, and each shall get one.
    const double Early = 0.25;

    double owed;

    /// <param name="seconds">Real time since the last call.</param>
    public int UpdatesFor(double seconds)
    {
        owed += seconds / Step;
        int updates = Math.Max(0, (int)Math.Floor(owed + Early));
        if (updates > Most)
        {
            owed = 0;
            return Most;
        }
        owed -= updates;
        return updates;
    }
}
