using System.Collections;
using RiveraDazo.TinyFish.Manager;

namespace RiveraDazo.TinyFish;

/// <summary>Who eats whom. A meal and an attack take two clips each: "attack_1" opens the mouth, "attack_2" swallows.</summary>
partial class LevelEnter
{
    const string Open = Config.AnimationNameConst.attack1, Swallow = Config.AnimationNameConst.attack2, Swim = Config.AnimationNameConst.stand;

    /// <summary>Whether two fish meet, as near as the first one's size says.</summary>
    static bool Meets(FishArmature measure, FishArmature other)
    {
        Vector3 apart = measure.transform.position - other.transform.position;
        return MathF.Abs(apart.x) < measure.size.x && MathF.Abs(apart.y) < measure.size.y;
    }

    /// <summary>So far from the attacker the player has escaped.</summary>
    bool IsAway(FishArmature enemy)
    {
        Vector3 apart = enemy.transform.position - _mainFish.transform.position;
        return MathF.Abs(apart.x) > enemy.size.x || MathF.Abs(apart.y) > enemy.size.y;
    }

    void CheckMeals()
    {
        if (_enemyArmature != null)
        {
            if (IsAway(_enemyArmature)) EndAttack();
            return;
        }
        int growth = _mainFish.fishEntity.currentValue;
        if (_eatArmature != null)
        {
            FishArmature next = fishes.fishArmatures.FindLast(fish => fish != _eatArmature && growth >= fish.fishEntity.initValue && Meets(_mainFish, fish));
            if (next == null) return;
            // It is in reach already, so this meal ends before its clips do.
            EatUp(_eatArmature);
            BeginMeal(next);
            return;
        }
        foreach (FishArmature fish in fishes.fishArmatures)
        {
            if (fish.fishEntity.initValue > growth)
            {
                if (!hasBegun) KeepAway(fish);
                else if (_enemyArmature == null && Meets(fish, _mainFish)) BeginAttack(fish);
                continue;
            }
            if (fish.fishEntity.isAuto && IsFrightened(fish)) fish.ChangeRoation(_mainFish);
            if (_eatArmature != null || isAsleep || !Meets(_mainFish, fish)) continue;
            fish.armatureComponent.sortingOrder = 2;
            BeginMeal(fish);
        }
    }

    /// <summary>Nobody hunts a player who has not moved yet: they turn round before they reach him.</summary>
    void KeepAway(FishArmature hunter)
    {
        Vector3 apart = hunter.transform.position - _mainFish.transform.position;
        if (MathF.Abs(apart.x) < hunter.size.x + StartArea && MathF.Abs(apart.y) < hunter.size.y + StartArea * 0.5f) hunter.Swim(apart.x > 0);
    }

    bool IsFrightened(FishArmature fish)
    {
        Vector3 at = fish.transform.position, apart = at - _mainFish.transform.position;
        return at.x > 2 * _left && at.x < 2 * _right && MathF.Abs(apart.x) < _mainFish.size.x + fish.size.x && MathF.Abs(apart.y) < _mainFish.size.y + fish.size.y;
    }

    void BeginMeal(FishArmature prey)
    {
        _eatArmature = prey;
        // A meal that swam into his mouth has taught him nothing.
        if (hasBegun) hint.SetActive(false);
        _mainFish.SetEatRoation(prey);
        _mainFish.Play(Open, -1);
    }

    /// <summary>The prey is gone, and the player has grown.</summary>
    void EatUp(FishArmature prey)
    {
        FishEntity eaten = prey.fishEntity;
        if (eaten.lifeTime >= 1) ResurgenceFish(eaten);
        prey.PlayDieAction(null);
        prey.transform.localScale = _scall;
        fishes.ReturnFishArmature(prey);
        if (!eaten.isEat) _mainFish.AddFishGrad(eaten);
        UpdateFishEntity(eaten);
        sounds.PlayAssetBundleSound(Config.AudioNameConst.eatMusic);
        prey.armatureComponent.sortingOrder = 0;
        ShowGoal();
    }

    /// <summary>A clip of the player's fish is over.</summary>
    void OnAnimationComplete(string type, string clip)
    {
        if (_eatArmature == null || _eatArmature.fishGard == null) return;
        FishEntity prey = _eatArmature.fishEntity;
        if (clip == Open)
        {
            _eatArmature.fishGard.gameObject.SetActive(false);
            _eatArmature.PlayDieAction(_mainFish);
            _mainFish.Play(Swallow, -1);
            _mainFish.moveSpeed = _mainFish.fishEntity.speed * 0.5f;
            _mainFish.AddFishGrad(prey);
            if (NewBody(_mainFish.fishEntity.currentValue + prey.initValue) is not null) ShowChange();
        }
        else if (clip == Swallow)
        {
            EatUp(_eatArmature);
            _eatArmature = null;
            _mainFish.Play(Swim, 0);
            _mainFish.moveSpeed = _mainFish.fishEntity.speed;
            if (fishes.GetIsEndGame) WinGame();
        }
    }

    /// <summary>The body that comes with so much growth; null when it is the present one.</summary>
    CsvFish NewBody(int growth)
    {
        CsvFish row = DataManager.Instance.GetFishByGrade(growth);
        return row is null || row.fishID == _mainFish.fishEntity.fishID ? null : row;
    }

    void ShowChange()
    {
        _changeEffectObj.SetActive(true);
        _changeParticle.Play();
    }

    void UpdateFishEntity(FishEntity eaten)
    {
        MainFish old = _mainFish;
        int growth = old.fishEntity.currentValue += eaten.initValue, size = DataManager.Instance.SizeAt(growth);
        if (NewBody(growth) is not { } row)
        {
            old.fishEntity.scall = size;
            old.TakeSize();
            old.directionTf.PunchScale(Vector3.one * 0.15f, 0.3f);
            return;
        }
        var entity = new FishEntity { isMain = true, currentValue = growth };
        entity.InitFromCsv(row);
        entity.scall = size;
        MainFish grown = fishes.GetMainFishArmature(row.name, gameSceneTrf);
        grown.BindingFishGradView(old.fishGard);
        fishes.mainFishEntity = entity;
        grown.initWizardActor(entity, old.transform.position);
        grown.SetInitValue(old);
        grown.SetChangeEffect(_changeEffectObj);
        old.UnBindingFishGradeView();
        fishes.ReturnMainFishArmature(old);
        _mainFish = grown;
        // It began around the old body, and the new one comes out of it.
        ShowChange();
        grown.directionTf.PunchScale(Vector3.one * 0.4f, 0.5f);
    }

    /// <summary>Whoever has lives left comes back from beyond the edge.</summary>
    void ResurgenceFish(FishEntity entity)
    {
        if (!_isGame) return;
        FishEntity copy = entity.copyEntity();
        copy.lifeTime--;
        FishArmature fish = fishes.GetFishArmature(copy.name, gameSceneTrf);
        (float low, float high) = copy.fishStorey switch { 1 => (0, _up - 1), 2 => (_down * 0.4f, _up * 0.4f), _ => (_down, 0) };
        float x = copy.createPosition.x > 0 ? _right * 2.5f + 3 : _left * 2.5f - 3;
        fish.initWizardActor(copy, new Vector3(x, Chance.Range(low, high), copy.createPosition.z));
    }

    void BeginAttack(FishArmature enemy)
    {
        _enemyArmature = enemy;
        enemy.armatureComponent.completed += OnEnemyClip;
        ShowAttack(enemy, true);
        enemy.Play(Open, -1);
    }

    /// <summary>The number of a fish that is about to bite swells and warns.</summary>
    static void ShowAttack(FishArmature enemy, bool bites)
    {
        if (enemy.fishGard != null) enemy.fishGard.ShowAttack(bites);
    }

    /// <summary>The player is caught: a red edge, bubbles, and the one who has done it comes into the middle of the picture.</summary>
    void ShowBite(FishArmature enemy)
    {
        hurt.Play("HittedEffect", 0, 0);
        GameObject bubbles = Copy(FishSourceManager.Instance.GetFishEffect(), enemy.GetMouthPostion(), Rotation.identity, transform);
        bubbles.transform.Find("effect").GetComponent<ParticleSystem>().Play();
        Destroy(bubbles, 1.5f);
        enemy.directionTf.PunchScale(Vector3.one * 0.3f, 0.6f);
        Vector3 eye = fishCamera.transform.position, place = enemy.transform.position;
        caught = new Vector3(Math.Clamp(place.x, _maxLeft, _maxRigh), Math.Clamp(place.y, _maxHeight, 0), eye.z * Closer);
    }

    void EndAttack()
    {
        _enemyArmature.armatureComponent.completed -= OnEnemyClip;
        ShowAttack(_enemyArmature, false);
        _enemyArmature.Play(Swim, 0);
        _enemyArmature = null;
    }

    void OnEnemyClip(string clip) => OnEnemyAnimationComplete("complete", clip);

    /// <summary>A clip of the attacker is over.</summary>
    void OnEnemyAnimationComplete(string type, string clip)
    {
        // The attempt may be over, or begun anew.
        if (_enemyArmature == null || _mainFish == null || !_isGame) return;
        if (clip == Open)
        {
            float reach = 0.8f * MathF.Max(_enemyArmature.transform.localScale.x, _mainFish.transform.localScale.x);
            if (GetSqrt(_enemyArmature.transform.position.x, _enemyArmature.transform.position.y, _mainFish.transform.position.x, _mainFish.transform.position.y) < reach)
            {
                _mainFish.PlayDieAction(_enemyArmature);
                _enemyArmature.Stop();
                _mainFish.armatureComponent.sortingOrder = 2;
                sounds.PlayAssetBundleSound(Config.AudioNameConst.eatMusic);
                _mainFish.fishGard.gameObject.SetActive(false);
                _enemyArmature.Play(Swallow, -1);
                ShowBite(_enemyArmature);
            }
            else if (IsAway(_enemyArmature)) EndAttack();
            // It has snapped beside him, and does not try again while he is so near.
            else ShowAttack(_enemyArmature, false);
        }
        else if (clip == Swallow)
        {
            _mainFish.PlayDieAction(null);
            _enemyArmature.PlayDieAction(null);
            _mainFish.armatureComponent.sortingOrder = 1;
            LoseGame();
            FishGameTextManager.Instance.ReturnFishGradeView(_mainFish.UnBindingFishGradeView());
            fishes.ReturnMainFishArmature(_mainFish);
            _mainFish = null;
            EndAttack();
        }
    }

    /// <summary>The player swallows in the next frame. Nothing starts it.</summary>
    IEnumerator PlayAttack2()
    {
        yield return null;
        _mainFish.Play(Swallow, -1);
    }

    static float GetSqrt(float px, float py, float tx, float ty) => MathF.Sqrt((px - tx) * (px - tx) + (py - ty) * (py - ty));
}
