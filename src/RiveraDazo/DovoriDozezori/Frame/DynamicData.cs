/*
 * Holds a score in memory, outside the record that AppData saves.
 */
namespace DovoriDozezoriEnter;

public class DynamicData : Singleton<DynamicData>
{
    public int nowScore;
}
