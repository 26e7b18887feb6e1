/*
 * Wraps an array of whole numbers in a serializable type.
 */
namespace ZAZIzeves.Scripts.LevelHandle;

[Serializable]
public class CountArray
{
    public int[] values = [];
}
