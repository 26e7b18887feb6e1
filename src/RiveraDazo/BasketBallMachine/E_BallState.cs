namespace BasketBallMachine;

/// <summary>Resting, held, flying, and on its way back to the tray.</summary>
public enum E_BallState { Prepare, Choose, Move, Reset }
