namespace PimzoParkInc;

/// <summary>A size as width and length, or a place as column and row.</summary>
[Serializable]
public struct DuoInt(int firstValue, int secondValue)
{
    public int firstValue = firstValue, secondValue = secondValue;
}
