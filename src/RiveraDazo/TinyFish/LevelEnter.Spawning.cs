/*
 * Lays out the places for a new attempt, then brings in the player and three lanes of fish.
 * SpreadPlaces has to run before CreateFish, because the lanes draw from its lists and use up each
 * place. CreateFish sets the player in the middle and starts one FillLane task per lane; the tasks
 * are kept in running, so that a restart can stop them. Each task asks ChoosePlace where its next
 * fish may go.
 */
using System.Collections;
using RiveraDazo.TinyFish.Manager;

namespace RiveraDazo.TinyFish;

partial class LevelEnter
{
    /// <summary>Nobody appears so near the middle, where the player begins.</summary>
    const float StartArea = 2.2f;

    /// <summary>A grid over the sea, shared out among the lanes.</summary>
    void SpreadPlaces()
    {
        upFishPositions.Clear();
        middleFishPositions.Clear();
        downFishPositions.Clear();
        float bottom = _down * 1.3f;
        // Where lanes overlap, every second place goes to the middle one.
        int low = 0, high = 0;
        for (float y = bottom; y < _up - 0.5f; y += 1)
            for (float x = _left * 3; x < _right * 3; x += 1.3f)
            {
                if (MathF.Abs(x) < StartArea && MathF.Abs(y) < StartArea) continue;
                LaneAt(y, bottom, ref low, ref high)?.Add(new FishPosition(x, y));
            }
    }

    /// <summary>
    /// The counters run on through the whole grid, so shared bands alternate from place to place.
    /// With _up 5 and bottom -6.5, above 1.5 is up, 0 to 1.5 shared, -1.95 to 0 middle, -3.25 to
    /// -1.95 shared, and lower is down. A y exactly on 0 gets null, and that place is left out.
    /// </summary>
    List<FishPosition> LaneAt(float y, float bottom, ref int low, ref int high)
    {
        if (y > _up * 0.3f) return upFishPositions;
        if (y < bottom * 0.5f) return downFishPositions;
        if (bottom * 0.3f < y && y < 0) return middleFishPositions;
        if (y < bottom * 0.3f) return low++ % 2 == 0 ? downFishPositions : middleFishPositions;
        if (y > 0) return high++ % 2 == 0 ? upFishPositions : middleFishPositions;
        return null;
    }

    void CreateFish()
    {
        CsvFish row = DataManager.Instance.GetFishByGrade(_fishScene.initValue);
        var entity = new FishEntity { isMain = true, currentValue = row.initValue };
        entity.InitFromCsv(row);
        if (_changeEffectObj == null)
        {
            _changeEffectObj = Copy(FishSourceManager.Instance.GetFishEffect());
            _changeParticle = _changeEffectObj.transform.Find("effect").GetComponent<ParticleSystem>();
        }
        else _changeEffectObj.transform.localScale = _scall;

        FishGradeView label;
        if (_mainFish != null)
        {
            label = _mainFish.fishGard;
            // A restart during a bite finds the number hidden, so it is shown again before the new
            // body takes it.
            label.gameObject.SetActive(true);
            _mainFish.OnAnimationComplete = null;
            fishes.ReturnMainFishArmature(_mainFish);
        }
        else label = FishGameTextManager.Instance.GetFishGradeView();
        _mainFish = fishes.GetMainFishArmature(entity.name, gameSceneTrf);
        _mainFish.BindingFishGradView(label);
        _mainFish.OnAnimationComplete = OnAnimationComplete;
        fishes.mainFishEntity = entity;
        _mainFish.initWizardActor(entity, Vector3.zero);
        _mainFish.Play(Config.AnimationNameConst.stand, 0);
        _mainFish.SetChangeEffect(_changeEffectObj);

        running.Add(StartTask(FillLane(fishes.GetUpFishEntity, upFishPositions)));
        running.Add(StartTask(FillLane(fishes.GetMiddleFishEntity, middleFishPositions)));
        running.Add(StartTask(FillLane(fishes.GetDownFishEntity, downFishPositions)));
    }

    /// <summary>One fish after another, each where nobody was before; it swims towards the middle.</summary>
    IEnumerator FillLane(Func<FishEntity> next, List<FishPosition> free)
    {
        yield return null;
        FishEntity entity = next();
        while (entity is not null && _isGame && free.Count > 0)
        {
            FishPosition place = ChoosePlace(entity, free);
            free.Remove(place);
            entity.createPosition = new Vector3(place.vx, place.vy, 0);
            if (entity.createPosition.x > 0) entity.speed = -entity.speed;
            FishArmature fish = fishes.GetFishArmature(entity.name, gameSceneTrf);
            if (fish != null) fish.initWizardActor(entity, entity.createPosition);
            // With 0.1 seconds and frames of 0.02, five frames pass before the next fish; the
            // 0.001 absorbs rounding that would cost a sixth.
            entity = next();
            // Counted by frames, so that the lanes take turns in the same way each time.
            for (float left = _delayTime; left > 0.001f; left -= Clock.deltaTime) yield return null;
        }
    }

    /// <summary>Any one where there is room; and whoever is worth more than the player appears where he cannot snap at once.</summary>
    FishPosition ChoosePlace(FishEntity entity, List<FishPosition> free)
    {
        float own = entity.scall * 0.01f;
        bool IsNear(FishPosition place, FishArmature fish, float x, float y) => MathF.Abs(place.vx - fish.transform.position.x) < x && MathF.Abs(place.vy - fish.transform.position.y) < y;
        // A rule that would leave no place is skipped, so a list that comes in filled stays filled
        // for the draw at the end. The caller's list is not changed.
        List<FishPosition> Without(List<FishPosition> places, Predicate<FishPosition> bad) => places.FindAll(place => !bad(place)) is { Count: > 0 } rest ? rest : places;

        // For a scall of 100, own is 1 and reach 2.2 + 2 = 4.2, measured from where the player is
        // now, not from the middle.
        float reach = StartArea + own * 2;
        if (_mainFish != null && entity.initValue > _mainFish.fishEntity.currentValue) free = Without(free, place => IsNear(place, _mainFish, reach, reach));
        free = Without(free, place => fishes.fishArmatures.Exists(fish => IsNear(place, fish, (fish.size.x + own) * 0.7f, (fish.size.y + own * 0.8f) * 0.7f)));
        return free[Chance.Range(0, free.Count)];
    }
}
