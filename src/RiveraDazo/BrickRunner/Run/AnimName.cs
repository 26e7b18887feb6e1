namespace BrickRunnerEnter;

/// <summary>States of the runner's animator.</summary>
public enum AnimName { walk01, jump01, jump02, jump03, stand, lose_00, jump_win }
