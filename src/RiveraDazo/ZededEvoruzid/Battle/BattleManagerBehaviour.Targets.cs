namespace ZizedOzoziru.QoppGame;

public partial class BattleManagerBehaviour
{
    /// <summary>Below "config/battle".</summary>
    internal static string AiFile(string name) => "ai/" + name + ".json";

    /// <summary>After so many levels one more stands there at the same time.</summary>
    const int LevelsPerMan = 6;

    /// <summary>So many still have to fall.</summary>
    internal int targetsLeft => _destroyTargetList.Count;

    public void ClearWaveTargetData()
    {
        _fixedOffset = Vector3.zero;
        _waveTargetDic.Clear();
    }

    /// <summary>Places the targets of a level as its layout says. Without one they all stand at the fixed point.</summary>
    public void SetWaveTargetData(int levelId, List<TargetItem> targetItems)
    {
        _waveTargetDic[levelId] = targetItems;
        if (!BundleLoader.LoadBattleConfig("battle_" + levelId + ".json").Exists(out TextAsset text)) return;
        WaveItem wave = null;
        BundleLoader.Read(text, json => wave = RecordJson.Read<WaveItem>(json));
        foreach ((TargetItem target, TargetItem layout) in targetItems.Zip(wave.targetList))
            (target.position, target.angles, target.showType, target.delayTime) = (layout.position, layout.angles, layout.showType, layout.delayTime);
    }

    void UpdateCurWave()
    {
        _passLevelBehaviour.UpdateCameraPosition(_fixedOffset + BattleConst.CameraOffset);
        _destroyTargetList.Clear();
        if (!_waveTargetDic.TryGetValue(_curLevel, out List<TargetItem> targets))
        {
            Log.Info("can not UpdateCurWave");
            return;
        }
        targets.ForEach(Place);
        CallNext();
    }

    /// <summary>Who hits all that stand there does not wait: the next ones come as soon as there is room. Late levels have room for more.</summary>
    void CallNext()
    {
        List<BattleBornBehaviour> waiting = [.. _destroyTargetList.Select(static target => target.GetComponent<BattleBornBehaviour>()).Where(static born => born.due < float.PositiveInfinity).OrderBy(static born => born.due)];
        int missing = 1 + _curLevel / LevelsPerMan - (_destroyTargetList.Count - waiting.Count);
        if (missing <= 0 || waiting.Count == 0) return;
        float early = waiting[Math.Min(missing, waiting.Count) - 1].due - Clock.time;
        waiting.ForEach(born => born.Hasten(early));
    }

    void Place(TargetItem item)
    {
        item.position += _fixedOffset;
        GameObject target = BundleLoader.LoadBattleAndInstantiate(item.modelPath);
        if (target == null) return;
        Transform place = target.transform;
        place.SetParent(_fixedTrans);
        (place.localPosition, place.localEulerAngles, place.localScale) = (item.position, item.angles, Vector3.one * item.modelScale);
        target.FindOrAdd<BattleTargetConfig>().targetItem = item;

        if (!_allTargetDic.TryGetValue(target.layer, out List<Transform> alike)) _allTargetDic[target.layer] = alike = new();
        alike.Add(place);
        if (item.isTarget) _destroyTargetList.Add(place);

        BattleObjectBehaviour part = (BattleLayer)target.layer switch
        {
            BattleLayer.BattleBarrel => target.FindOrAdd<BrokenBehaviour>(),
            BattleLayer.BattleRole => target.FindOrAdd<BattleRoleBehaviour>(),
            _ => target.FindOrAdd<BattleObjectBehaviour>(),
        };
        part.BattleMgr = this;
        if (part is BattleRoleBehaviour role) role.InitUI(item.hp, item.hp);
        if (item.aiFile.Length > 0 && BundleLoader.LoadBattleConfig(AiFile(item.aiFile)).Exists(out TextAsset script)) BundleLoader.Read(script, json => part.ToConfigAI(json, true));

        var born = target.FindOrAdd<BattleBornBehaviour>();
        born.InitShowData(item.delayTime, item.showType);
        born.PlayBorn();
    }

    public void ClearAllTargets()
    {
        foreach (Transform target in _allTargetDic.Values.SelectMany(static targets => targets))
            if (target != null) InstanceManager.Recycle.RecycleTran(target);
        _allTargetDic.Clear();
        _destroyTargetList.Clear();
    }

    /// <summary>A man fell, or a thing broke. It is won as soon as none is left that has to fall, and also by the first one where none had to.</summary>
    public void OnDestroyEvent(Transform fallen)
    {
        _destroyTargetList.Remove(fallen);
        if (fallen.GetComponent<BattleTargetConfig>().Exists(out BattleTargetConfig config)) CallEvent(BattleDestroyObjEventName, config.targetItem.staticId);
        if (_destroyTargetList.Count > 0)
        {
            CallNext();
            return;
        }
        if (_bStartBattle)
        {
            ZededEvoruzidEnter.Instance.isWon = true;
            ShowEnding(true);
        }
        StartSlowMotion();
        _bCanAim = false;
        StopBattle();
        TimerUtils.Add(1, 1, OnAllDown);
    }

    /// <summary>Hero and friends are glad, or those who are left laugh at him. They all stay in the picture, until the next battle begins.</summary>
    internal void ShowEnding(bool won)
    {
        _aimMgr.BreakOff();
        _roleBehaviour.mHit = false;
        _roleBehaviour.PlayAni(won ? "cheer" : "sad", false);
        if (won) _fixedTrans.Find("Feast").GetComponent<ParticleSystem>().Play();
        // Nothing that still flies counts any more.
        if (!won) ClearKnives(static knife => !knife.mHitLock);
        foreach (Transform target in _allTargetDic.GetValueOrDefault((int)BattleLayer.BattleRole, []))
        {
            if (target == null) continue;
            // Nobody comes any more.
            Destroy(target.GetComponent<BattleBornBehaviour>());
            var role = target.GetComponent<BattleRoleBehaviour>();
            if (role.isDead || !target.gameObject.activeSelf || role.isInTree) continue;
            role.Pause();
            role.PlayAni(role.isFriend == won ? "cheer" : "sad", false);
        }
    }

    void OnAllDown(object param) => TellResult(true);

    void TellResult(bool won)
    {
        _aimMgr.ResetAim();
        CallEvent(BattleResultEventName, won);
    }

    void StartSlowMotion()
    {
        slowMotion?.Stop();
        slowMotion = Tweens.To(static () => 1, static pace => Clock.timeScale = pace, 0.2f, 0.5f).From(1).Ease(Ease.QuartOut).RealTime().TiedTo(gameObject)
            .OnEnd(() => slowMotion = Tweens.To(static () => Clock.timeScale, static pace => Clock.timeScale = pace, 1, 0.2f).Ease(Ease.QuadOut).RealTime().TiedTo(gameObject));
    }
}
