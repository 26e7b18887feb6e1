/*
 * Carries the level number for both events of Levels.
 */
namespace ZAZIzeves.MapScripts;

public class LevelReachedEventArgs(int number) : EventArgs
{
    public int Number { get; } = number;
}
