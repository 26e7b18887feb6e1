namespace StackLadderEnter;

/// <summary>The runs of this game. Their names are folders of templates, their numbers keys of what is kept.</summary>
public enum GameType { None = 0, StackRoller = 3 }
