/*
 * Grades log lines, from Normal as 0 up to Exception as 3.
 */
namespace BrickRunnerEnter;

public enum LogLevel { Normal, Warning, Error, Exception }
