namespace ZorarEve;

/// <summary>What paint does something to: characters, turrets, bases.</summary>
public interface ICanBeAttackedByColor
{
    /// <summary>Whether members of a team aim at this.</summary>
    bool IsCanLook(int WantToLookMeBelongTeam);

    /// <summary>For distances and aiming.</summary>
    Transform myTransform { get; set; }

    /// <summary>1 characters, 2 turrets, 3 bases. Nobody chooses by it.</summary>
    int lookForPriority { get; set; }

    /// <summary>The owner's colour; 0 is nobody.</summary>
    int teamIndex { get; set; }

    void BeAttack(int attackerTeamIndex, OneAttack oneAttack);
}
