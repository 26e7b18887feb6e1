namespace BrickRunnerEnter;

/// <summary>The game's texts.</summary>
public class LanguageConfig : RiveraDazo.Kits.LanguageTable;
