/*
 * An asset that holds nothing but a list of level objects.
 */
namespace HarnqShuiGuanNew;

public class LevelData : DataAsset
{
    public List<GameObject> Levels;
}
