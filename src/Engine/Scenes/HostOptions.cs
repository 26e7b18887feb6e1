namespace Engine;

/// <summary>How a host starts. All folders use "/".</summary>
public sealed class HostOptions
{
    /// <summary>Where the client is installed; its content lies below. Given, it is the working directory too. Null: the folder of the program.</summary>
    public string installFolder;

    /// <summary>Where the client keeps its own files. Null: the system's place for the user; without a window a folder that ends with the host.</summary>
    public string dataFolder;

    /// <summary>The date at which the clocks start. Null: now.</summary>
    public DateTime? startDate;

    /// <summary>The client's version. Null: the program's own.</summary>
    public string version;

    /// <summary>A developer's client: test keys work, survivors of closed games are listed.</summary>
    public bool developer;
}
