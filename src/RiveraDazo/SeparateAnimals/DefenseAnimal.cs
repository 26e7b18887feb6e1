namespace SeparateAnimals;

/// <summary>Prey.</summary>
public class DefenseAnimal : BaseAnimal
{
    /// <summary>A hunter is after it.</summary>
    [NotStored] public bool hasbeChoose;

    public override void ReSet()
    {
        base.ReSet();
        hasbeChoose = false;
    }
}
