/*
 * Holds the kind of an enemy or a breakable thing, in serializable form.
 */
namespace DovoriDozezoriEnter;

[Serializable]
public class AiEnemyItemInfo
{
    public AiEnemyId aiEnemyId;
}
