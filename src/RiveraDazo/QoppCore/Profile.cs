namespace ZizedOzoziru.QoppCore;

/// <summary>Warns of a section that takes a tenth of a second or more.</summary>
public class Profile(string name)
{
    const int LeastMilliseconds = 100;

    readonly string _name = name;
    DateTime startTime;

    public void start() => startTime = Clock.localNow;

    public void end()
    {
        long took = (long)Math.Round((Clock.localNow - startTime).TotalMilliseconds, 3);
        if (took >= LeastMilliseconds) Dbg.WARNING_MSG("Profile::profile(): '" + _name + "' took " + took + " ms");
    }
}
