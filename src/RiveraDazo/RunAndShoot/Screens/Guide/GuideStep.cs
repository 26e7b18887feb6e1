namespace RunAndShootEnter;

/// <summary>What is taught, one move at a time. (The names are fixed.)</summary>
public enum GuideStep { Normal, NonMandatory, SkinDlgGuide, ResultDlgGuide, Attack, MoveBack_01, MoveBack_02, SoliderLeft, SoliderPerfect, SoliderRight, SoliderOver }
