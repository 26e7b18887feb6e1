using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>Whatever fights or can be broken.</summary>
public interface IBattleUnit
{
    int InstanceID { get; }
    ECampType CampType { get; }
    bool IsDead { get; }
    Vector3 Position { get; }
    float Radius { get; }

    /// <summary>How far it reaches beyond both units' radii.</summary>
    int AtkRange { get; }

    /// <summary>How far an enemy goes after its target.</summary>
    int WarningRange { get; }
    int AtkVal { get; }
    int DefVal { get; }

    /// <summary>None for what does not walk.</summary>
    NavigationAgent MoveAgent { get; }
    void SubHp(int hp);
    void OnBattleResult(ECampType winCamp);
    void OnRecycle();
}
