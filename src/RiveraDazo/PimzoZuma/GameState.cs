namespace vuskPimzoZadiEnter;

/// <summary>
/// What is going on, for all chains together. The list may hold a state several times: each thing that begins one ends it once.
/// </summary>
public static class GameState
{
    public enum State { Normal, Flying, Joining, Reversing, Backwarding }

    public static List<State> states = new();

    /// <summary>New waves wait for a caught pause to pass.</summary>
    public static bool pauseByItem;

    public static void Init()
    {
        states = [State.Normal];
        // A level that was left during such a pause would leave it to the next one.
        pauseByItem = false;
    }

    public static void BeginFlying() => states.Add(State.Flying);
    public static void BeginJoining() => states.Add(State.Joining);
    public static void BeginReversing() => states.Add(State.Reversing);
    public static void BeginBackwarding() => states.Add(State.Backwarding);

    public static bool EndFlying() => states.Remove(State.Flying);
    public static bool EndJoining() => states.Remove(State.Joining);
    public static bool EndReversing() => states.Remove(State.Reversing);
    public static bool EndBackwarding() => states.Remove(State.Backwarding);

    public static bool IsNormal() => states is [State.Normal];
    public static bool IsFlying() => states.Contains(State.Flying);
    public static bool IsJoining() => states.Contains(State.Joining);
    public static bool IsReversing() => states.Contains(State.Reversing);
    public static bool IsBackwarding() => states.Contains(State.Backwarding);

    public static State GetLastState() => states[^1];
}
