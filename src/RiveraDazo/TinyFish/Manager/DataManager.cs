using System.Text.Json;

namespace RiveraDazo.TinyFish.Manager;

/// <summary>The tables of fish and levels, read once.</summary>
public class DataManager : Singleton<DataManager>
{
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

    static bool IsBody(CsvFish fish) => fish.initValue > 0 && fish.fishType <= (int)FishType.UpFish;

    /// <summary>The player's body at this growth. The table lists them from small to large.</summary>
    public CsvFish GetFishByGrade(int grade) => fishList.FindLast(fish => IsBody(fish) && fish.initValue <= grade);

    /// <summary>How large that body is by then, in percent: with each bite it comes nearer to the next one.</summary>
    internal int SizeAt(int grade)
    {
        CsvFish body = GetFishByGrade(grade), next = fishList.Find(fish => IsBody(fish) && fish.initValue > grade);
        return next is null ? body.scall : (int)Maths.Lerp(body.scall, next.scall, (grade - body.initValue) / (float)(next.initValue - body.initValue));
    }
}
