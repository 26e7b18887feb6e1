namespace StackLadderEnter;

/// <summary>The result of a run. Kept: the client shows it, so nothing opens this one.</summary>
public class GameOverWindow : PanelWindow<GameOverWindow, EndPanel>
{
    protected override string prefix => "End_";
}
