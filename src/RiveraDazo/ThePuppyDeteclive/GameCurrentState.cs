/*
 * Tells how far a game has got; GameCounter treats both HaveWon and HaveFailed as over.
 */
namespace ThePuppyDeteclive;

public enum GameCurrentState { NotStarted, InProcess, HaveWon, HaveFailed }
