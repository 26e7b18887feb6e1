/*
 * Names the phases of a run; BattleMgr sets Wait when cleared and Game at the start.
 */
namespace StackLadderEnter;

public enum BattleState { Wait, Game, Pause, WaitRevive, GameOver }
