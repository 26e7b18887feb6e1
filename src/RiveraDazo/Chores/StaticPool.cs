using RiveraDazo.Kits;

namespace Chores;

/// <summary>The tables, read when the game's template is created.</summary>
public class StaticPool : ConfigPool<StaticPool>
{
    protected override RiveraDazo.Kits.IStatic Read(string name, byte[] bytes) => name == "level" ? new LevelStatic(bytes) : null;
}
