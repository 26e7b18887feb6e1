/*
 * Phases of a fight; GameOver covers win, loss and giving up alike.
 */
namespace DrawPunchEnter;

public enum BattleState { Wait, Game, Pause, GameOver }
