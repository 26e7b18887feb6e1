namespace RiveraDazo.Kits.Vorrik.Tutorial;

/// <summary>The gesture that a step waits for. Next is any press, wherever it lands.</summary>
public enum TutorialActonTpe { Click, DragBegin, DragEnd, DoubleClick, PressBegin, PressEnd, Next }
