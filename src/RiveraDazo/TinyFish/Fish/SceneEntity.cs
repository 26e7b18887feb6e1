/*
 * Takes the values of one level row over into an entity. InitFromCsv has to run before the fields
 * tell anything about a level; it assigns the lists without cloning them and leaves clickBtn
 * alone.
 */
namespace RiveraDazo.TinyFish;

/// <summary>A level for a menu; no menu shows one.</summary>
public class SceneEntity : Entity
{
    public string id;
    public int lockId;
    public string bgSound, bgImage;
    public int targetType, targetValue, initValue;
    public List<int> startPoint, upFish, middleFish, downFish;
    public Button clickBtn;

    public void InitFromCsv(CsvFishScene row)
    {
        (id, lockId, bgSound, bgImage) = (row.id, row.lockId, row.bgSound, row.bgImage);
        (targetType, targetValue, initValue, startPoint) = (row.targetType, row.targetValue, row.initValue, row.startPoint);
        (upFish, middleFish, downFish) = (row.upFish, row.middleFish, row.downFish);
    }
}
