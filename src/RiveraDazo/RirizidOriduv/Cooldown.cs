namespace RirizidOriduv;

static class Cooldown
{
    /// <summary>True each time it has run out, and begins anew then.</summary>
    public static bool Ready(ref float left, float seconds)
    {
        if (left <= 0)
        {
            left = seconds;
            return true;
        }
        left -= Clock.deltaTime;
        return false;
    }
}
