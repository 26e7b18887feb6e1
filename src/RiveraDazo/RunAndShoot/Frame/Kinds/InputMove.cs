namespace RunAndShootEnter;

/// <summary>Moves and scenes of the training.</summary>
public enum InputMove { none, Up, Down, Left, Right, SlowDownShow, ShootShow, Plot_FindMonster, Plot_ContinueMonster, Plot_FindObstacle, Plot_RunSelf, Plot_AfterRevive, RunSelf }
