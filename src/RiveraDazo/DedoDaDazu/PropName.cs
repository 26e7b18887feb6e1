namespace DedoDaDazu;

/// <summary>What can stand in a box; templates have the same names. Up to 19 they are units.</summary>
public enum PropName
{
    Player_1, Player_2, Player_3, Player_4, Player_5, Player_6, Player_7, Player_8, Player_9, Player_10,
    Enemy_1, Enemy_2, Enemy_3, Enemy_4, Enemy_5, Enemy_6, Enemy_7, Enemy_8, Enemy_9, Enemy_10,
    Weapon_1, Weapon_2, Weapon_3, Weapon_4, Weapon_5, Weapon_6, Weapon_7, Weapon_8, Weapon_9, Weapon_10,
    Barrier_1, Barrier_2, Barrier_3, Barrier_4, Barrier_5, Barrier_6, Barrier_7, Barrier_8, Barrier_9, Barrier_10,
    BuffArray_1, BuffArray_2, BuffArray_3, BuffArray_4, BuffArray_5,
    ReducedManaArray_1 = 50, ReducedManaArray_2, ReducedManaArray_3, ReducedManaArray_4, ReducedManaArray_5,

    /// <summary>A hole in the board.</summary>
    Null = 60,
    Stone,
}
