namespace RunAndShootEnter;

/// <summary>Until the engine can do it.</summary>
static class QueueWait
{
    public static void Queue(this ClipPlayer player, string name, float fade, bool replace) => player.Queue(name);
}
