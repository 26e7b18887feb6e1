/*
 * Numbers the events; whoever listens and whoever broadcasts must use the same one.
 */
namespace PinBall;

public static class EventDefine
{
    public const int Defeat = 100, Win = 101, Start = 102, Reset = 103, TriggerCollectable = 104;
}
