/*
 * Shows the panel whose template is "StackRoller/Battle_StackRoller" in a StackRoller run.
 */
namespace StackLadderEnter;

/// <summary>During the run.</summary>
public class BattleWindow : PanelWindow<BattleWindow, BattlePanel>
{
    protected override string prefix => "Battle_";
}
