namespace RiveraDazo.Kits.Vorrik.Tutorial;

/// <summary>What a step shows.</summary>
[Flags]
public enum ETutorialModule { None, Highlight, Arrow, Popup = 4, All = 7 }
