/*
 * Carries one log line with its level; as a struct it is copied when assigned.
 */
namespace BrickRunnerEnter;

public struct LogContent
{
    public string Msg;
    public LogLevel Level;
}
