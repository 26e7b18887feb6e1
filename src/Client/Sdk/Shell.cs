namespace Ostrel.Sdk;

/// <summary>The phone's command line. It knows "getprop NAME" alone, and that reads a table: no program is ever started.</summary>
[PhoneClass("java.lang.Runtime")]
public sealed class Shell
{
    const string Known = "getprop ";

    public static Shell getRuntime() => new();

    public ShellProcess exec(string command) => command.StartsWith(Known, StringComparison.Ordinal)
        ? new ShellProcess(SystemProperties.get(command[Known.Length..].Trim()))
        : throw new PhoneException("This phone runs no commands but getprop, so not '" + command + "'");
}
