using RiveraDazo.Kits;

namespace BrickTower;

/// <summary>The first words of the lesson.</summary>
public class TeachWords : EntryText<BrickTowerEnter>;
