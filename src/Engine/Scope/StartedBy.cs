namespace Engine;

/// <summary>
/// Who started a piece of work: a task, tween, delayed call. Each module keeps one with its work and asks it at the end of
/// a game.
/// </summary>
public readonly struct StartedBy
{
    internal readonly PlayScope scope;

    /// <summary>
    /// The component that started it in its <c>Awake</c>, <c>OnEnable</c> or <c>Start</c>, or null. Those do not run again at
    /// the game's next opening, so such work lives as long as its component.
    /// </summary>
    readonly Component component;

    StartedBy(PlayScope scope, Component component) { this.scope = scope; this.component = component; }

    public static StartedBy now => new(PlayScope.current, PlayScope.beginning);

    /// <summary>Whether it must stop, now that this game ends.</summary>
    public bool EndsWith(PlayScope ending) => scope == ending && (component is null ? !ending.isOpen : component.destroyed);

    /// <summary>Runs a piece of the work, as code of the game that started it.</summary>
    public void Run(Action call) => PlayScope.RunUnder(scope, call);
}
