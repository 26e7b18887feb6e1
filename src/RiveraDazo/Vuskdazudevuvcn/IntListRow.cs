/*
 * Holds one row of a Serializable2DIntArray, its numbers in column order.
 */
namespace vuskdazudevuvcn;

[Serializable]
public class IntListRow
{
    public List<int> col = new();
}
