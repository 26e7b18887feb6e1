namespace Engine;

public sealed partial class Camera
{
    List<(CommandMoment moment, DrawCommands commands)> recorded;

    /// <summary>Plays the commands in each of this camera's pictures, as they stand then, until they are removed.</summary>
    public void AddCommands(CommandMoment moment, DrawCommands commands) => (recorded ??= new()).Add((moment, commands));

    public void RemoveCommands(CommandMoment moment, DrawCommands commands) => recorded?.Remove((moment, commands));

    internal bool HasCommands(CommandMoment moment) => recorded is not null && recorded.Exists(r => r.moment == moment);

    internal void PlayCommands(CommandMoment moment, DrawView seen)
    {
        if (!HasCommands(moment)) return;
        foreach ((CommandMoment when, DrawCommands commands) in recorded.ToArray())
            if (when == moment) commands.Play(this, seen);
    }
}
