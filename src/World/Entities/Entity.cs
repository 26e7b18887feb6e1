/// <summary>Names something in the world. A slot that is used again gets another version, so that an old name finds nothing.</summary>
public readonly record struct Entity(int index, int version)
{
    public override int GetHashCode() => index;
}
