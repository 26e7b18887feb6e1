namespace RiveraDazo.Kits.Tweening;

/// <summary>What goes back and forth between a shown side (In) and a hidden one (Out). An interface, so that each game can ask for it by its own name.</summary>
public interface Tweenable
{
    public enum StartStateType { None, In, Out }

    /// <summary>True for In. Writing it plays the way there; nothing happens when it is that already.</summary>
    bool State { get; set; }

    void In();
    void Out();

    /// <summary>Plays the whole way in, also when it is in.</summary>
    void ForceIn();
    void ForceOut();
}
