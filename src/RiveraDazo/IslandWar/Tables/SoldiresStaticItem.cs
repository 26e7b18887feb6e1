using RiveraDazo.Kits;
using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>A kind of soldiers at one level; the table's columns fill the fields.</summary>
public class SoldiresStaticItem : ILevelRow
{
    public int SelfIndex { get => m_selfIndex; set => m_selfIndex = value; }
    int m_selfIndex;

    /// <summary>The kind's number times 100, and the level.</summary>
    public int m_id { get; private set; }
    int ILevelRow.Id => m_id;
    public ESoliderType m_type { get; private set; }
    public int m_quality { get; private set; }
    public int m_level { get; private set; }
    public int m_nameId { get; private set; }

    /// <summary>The look of the player's soldiers, and of the enemy's.</summary>
    public string m_model { get; private set; } = "";
    public string m_enemyModel { get; private set; } = "";
    public int m_hp { get; private set; }
    public int m_attack { get; private set; }
    public int m_defence { get; private set; }
    public int m_energyCost { get; private set; }

    /// <summary>Milliseconds.</summary>
    public int m_attackCd { get; private set; }
    public int m_damageRange { get; private set; }
    public int m_warningRange { get; private set; }
    public int m_attackRange { get; private set; }

    /// <summary>Percent of their speed that those lose whom it hits.</summary>
    public int m_decelerateRatio { get; private set; }

    /// <summary>How many a squad has.</summary>
    public int m_soldiresNum { get; private set; }
    public string m_picture { get; private set; } = "";
    public int m_walkSpeed { get; private set; }

    /// <summary>Lengths of the bars that tell the kind's strengths, 0 to 10.</summary>
    public int m_hpBar { get; private set; }
    public int m_attackBar { get; private set; }
    public int m_defenceBar { get; private set; }
    public int m_rangeId { get; private set; }
    public int m_characteristicId { get; private set; }

    /// <summary>The number of the squad's template.</summary>
    public int Formation => m_soldiresNum == 1 ? 0 : m_level;
}
