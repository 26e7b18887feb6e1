namespace RiveraDazo.ZadeDud.EatFish;

/// <summary>What a pickup does to the number of the fish that eats it.</summary>
public enum EGradeType
{
    /// <summary>Adds, a moment after it was eaten. Enemies eat these, too.</summary>
    LittleFish,

    /// <summary>Adds.</summary>
    GradeJia,

    /// <summary>Multiplies.</summary>
    GradeChen, None,
}
