/*
 * Gives a row the number by which RowTable finds it.
 */
namespace RiveraDazo.Kits;

[Serializable]
public abstract class NumberedRow
{
    public int id;
}
