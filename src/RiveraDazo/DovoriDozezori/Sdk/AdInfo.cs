/*
 * Holds one advert's type and id as plain serializable text.
 */
namespace DovoriDozezoriEnter;

[Serializable]
public class AdInfo
{
    public string type, id;
}
