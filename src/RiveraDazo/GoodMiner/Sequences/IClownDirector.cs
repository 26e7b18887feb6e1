namespace Quenmoor;

/// <summary>For games that build their sequences in classes of their own.</summary>
public interface IClownDirector
{
    IClownSequence Build();
}
