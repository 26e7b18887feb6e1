using RiveraDazo.Kits;

namespace DrawLinesToEscape;

/// <summary>What the game would keep.</summary>
[Serializable]
public class GameDataDrawLinesToEscape : GoldAndScore;
