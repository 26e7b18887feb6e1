/*
 * Makes text of a message and hands it to the engine's method for its level.
 */
namespace Quenmoor;

/// <summary>Writes to the engine's log.</summary>
public class DefaultLogHelper : ILogHelper
{
    public void Log(QuenmoorFrameworkLogLevel level, object message)
    {
        // The message must not be null.
        string text = message.ToString();
        switch (level)
        {
            case QuenmoorFrameworkLogLevel.Info: Engine.Log.Info(text); break;
            case QuenmoorFrameworkLogLevel.Warning: Engine.Log.Warning(text); break;
            case QuenmoorFrameworkLogLevel.Error: Engine.Log.Error(text); break;
            // A new level needs a case here, or logging it throws.
            default: throw new QuenmoorFrameworkException(text);
        }
    }
}
