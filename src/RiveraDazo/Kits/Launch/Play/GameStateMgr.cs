namespace RiveraDazo.Kits.Launch;

/// <summary>What a game shows: loading, its main screen, a battle. Any state may follow any other.</summary>
/// <typeparam name="TState">The game's own states; the first is none.</typeparam>
public abstract class GameStateMgr<TSelf, TState, TCopy> : LazySingleton<TSelf> where TSelf : class, new() where TState : struct, Enum where TCopy : ILaunchCopy
{
    public TState curState { get; private set; }
    public TState preState { get; private set; }

    /// <summary>A new state closes the windows of the old one, and the same state again does nothing. Otherwise it begins again, with an error.</summary>
    protected virtual bool closesWindows => true;

    /// <summary>The same state again begins anew, and that is no error.</summary>
    protected virtual bool repeats => false;

    /// <summary>Opens the state's window, and begins what it stands for.</summary>
    protected abstract void Enter(TState state);

    public void Init() { }
    /// <summary>The next opening begins without a state.</summary>
    public void Clear() => curState = preState = default;

    public void SwitchState(TState state)
    {
        if (!repeats && EqualityComparer<TState>.Default.Equals(state, curState))
        {
            if (closesWindows) return;
            Log.Error("The Same State, Please Check Code " + state);
        }
        (preState, curState) = (curState, state);
        // Kept: as many groups as there are states. Group 0 holds the windows without one.
        int groups = closesWindows ? Enum.GetValues<TState>().Length : 0;
        for (int i = 0; i < groups; i++) WindowMgr<TCopy>.Instance.CloseGroupWindow(i);
        if (Enum.IsDefined(state)) Enter(state);
        else Log.Error("Undefined:" + state);
    }
}
