/*
 * Gives other code the interface and the game through Instance, set in Awake.
 */
namespace BallSmash;

/// <summary>Leads to the interface.</summary>
public class UIProc : Component
{
    public static UIProc Instance;

    public Label m_txtDebug;
    public GameUI m_gameUI;
    public Game m_game;

    public override void Awake() => Instance = this;
}
