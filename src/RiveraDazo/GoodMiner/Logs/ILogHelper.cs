namespace Quenmoor;

/// <summary>Writes what the framework logs.</summary>
public interface ILogHelper
{
    void Log(QuenmoorFrameworkLogLevel level, object message);
}
