/*
 * Phases for Level.levelState, whose default is WaitStart, the zero value.
 */
namespace HarnqShuiGuanNew;

public enum LevelState { WaitStart, Start, End }
