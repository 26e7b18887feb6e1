/*
 * Gives StackRoller runs their own panel class, with BattlePanel's behaviour unchanged.
 */
namespace StackLadderEnter;

public class Battle_StackRoller : BattlePanel;
