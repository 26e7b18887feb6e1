using RiveraDazo.TinyFish.Manager;

namespace RiveraDazo.TinyFish;

/// <summary>Counts what was eaten, and says when the goal is reached.</summary>
public class FishSceneData
{
    CsvFishScene _fishScen;
    bool _isEndGame;
    int _eatFishCount, _eatGrade;

    /// <summary>Those who come back count each time.</summary>
    int _maxFishCount;

    public void InitScene(CsvFishScene scene, int count)
    {
        (_isEndGame, _fishScen) = (false, scene);
        _eatFishCount = _eatGrade = 0;
        _maxFishCount = count;
    }

    /// <summary>What the player is worth at the start.</summary>
    int begun => DataManager.Instance.GetFishByGrade(_fishScen.initValue)?.initValue ?? 0;

    /// <summary>How much of how much. Growth counts like the number over his fish.</summary>
    internal (int reached, int goal) way => _fishScen.targetType switch
    {
        2 => (_eatFishCount, _fishScen.targetValue),
        1 => (begun + _eatGrade, begun + _fishScen.targetValue),
        _ => (_eatFishCount, _maxFishCount),
    };

    /// <summary>It was eaten.</summary>
    public void RemoveEntity(FishEntity entity)
    {
        _eatFishCount++;
        _eatGrade += entity.initValue;
        (int reached, int goal) = way;
        _isEndGame = reached >= goal;
    }

    /// <summary>The goal for the player to read.</summary>
    public string GetTargetData()
    {
        TinyFishEnter texts = TinyFishEnter.Instance;
        return _fishScen.targetType switch
        {
            2 => string.Format(texts.fishGoal, _eatFishCount, _fishScen.targetValue),
            1 => string.Format(texts.growthGoal, _eatGrade, _fishScen.targetValue, way.reached, way.goal),
            _ => string.Format(texts.allGoal, GetFishCount()),
        };
    }

    public int GetFishCount() => _maxFishCount - _eatFishCount;
    public bool GetIsEndGame() => _isEndGame;
}
