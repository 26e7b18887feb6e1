namespace ZoraVurEzororu;

/// <summary>One unit of a profession.</summary>
public class characterAttributesCSVType
{
    public Profession Profession { get; set; }
    public int MaxHp { get; set; }
    public float ATK { get; set; }

    /// <summary>Taken off every blow.</summary>
    public float Defense { get; set; }

    /// <summary>Metres a second.</summary>
    public float MoveSpeed { get; set; }

    /// <summary>In metres; up to 1 it fights hand to hand.</summary>
    public float AttackDistance { get; set; }

    /// <summary>Seconds between two blows.</summary>
    public float AtkInterval { get; set; }
}
