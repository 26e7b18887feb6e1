using System;

namespace Engine;

/// <summary>How a host starts. All folders use "/".</summary>
public sealed class HostOptions
{
    /// <summary>Where the client is installed; its content lies below. Null: the folder of the program.</summary>
    public string installFolder;

    /// <summary>Where the client keeps its own files. Null: the system's place for the user.</summary>
    public string dataFolder;

    /// <summary>The date at which the clocks start. Null: now.</summary>
    public DateTime? startDate;

    /// <summary>A developer's client: test keys work, survivors of closed games are listed.</summary>
    public bool developer;
}
