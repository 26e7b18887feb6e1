/*
 * Raised by the log code for an unknown level, an empty format or missing arguments.
 */
namespace Quenmoor;

public class QuenmoorFrameworkException : Exception
{
    public QuenmoorFrameworkException() { }
    public QuenmoorFrameworkException(string message) : base(message) { }
    public QuenmoorFrameworkException(string message, Exception innerException) : base(message, innerException) { }
}
