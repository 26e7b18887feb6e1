namespace RiveraDazo.DadUderu.LevelEditor;

/// <summary>Does nothing here: levels are edited elsewhere.</summary>
public class ZM_ButtonWithKey : Component;
