namespace RiveraDazo.RovoviZuze.Game.Script;

/// <summary>Heroes have one of the first six. Everybody may take a common bar, and a step that nobody has paid for has none.</summary>
public enum BarColorType { None, LightBlue, LightGreen, LightRed, LightBlack, DarkGray, LightPurple, Common }
