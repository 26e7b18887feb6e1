using System.Text.Json;

namespace RiveraDazo.TinyFish.Manager;

/// <summary>The tables of fish and levels, read once.</summary>
public class DataManager : Singleton<DataManager>
{
    public DataManager() => Host.ended += Forget;

    static readonly JsonSerializerOptions byField = new() { IncludeFields = true };

    public List<CsvFish> fishList = new();
    public List<CsvFishScene> fishsceneList = new();
    public bool isInit;

    public void Init(string json)
    {
        if (isInit) return;
        DataManager read = JsonSerializer.Deserialize<DataManager>(json, byField);
        (fishList, fishsceneList, isInit) = (read.fishList, read.fishsceneList, true);
    }

    public CsvFishScene GetFishSceneById(string id) => fishsceneList.Find(scene => scene.id == id);
    public CsvFish GetFishById(string id) => fishList.Find(fish => fish.fishID == id);

    /// <summary>The player's body at this growth. The table lists them from small to large.</summary>
    public CsvFish GetFishByGrade(int grade) => fishList.FindLast(fish => fish.initValue > 0 && fish.fishType <= (int)FishType.UpFish && fish.initValue <= grade);
}
