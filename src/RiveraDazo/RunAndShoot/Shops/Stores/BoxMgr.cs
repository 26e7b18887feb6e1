using RiveraDazo.Kits;

namespace RunAndShootEnter;

/// <summary>When a treasure box comes to the road, and how long it stays.</summary>
public class BoxMgr : LazySingleton<BoxMgr>, IUpdate
{
    public const string Key_RunAndShooting_BoxTime = "Key_RunAndShooting_BoxTime";

    /// <summary>Seconds without a box.</summary>
    public const int TotalTime = 10;

    /// <summary>The last one went away.</summary>
    DateTime _lastTime;
    public float countTime = TotalTime;

    /// <summary>A box is due.</summary>
    public bool isCountDown;
    public bool isHaveBox;

    /// <summary>Seconds that a box stays, and has stayed.</summary>
    public float disappearTime = 30, disappearCountTime;

    public Action OnBoxDisappearAction, OnCreateBoxAction;

    public DateTime LastTime
    {
        get => _lastTime;
        set => KeptTime.Write(Key_RunAndShooting_BoxTime, _lastTime = value);
    }

    public void LoadData()
    {
        _lastTime = KeptTime.ReadOrBegin(Key_RunAndShooting_BoxTime);
        // The box of an earlier opening went with its road.
        isHaveBox = false;
        float gone = (float)(KeptTime.now - _lastTime).TotalSeconds;
        isCountDown = gone >= TotalTime;
        countTime = isCountDown ? TotalTime : TotalTime - gone;
        UpdataMgr.Rigist(this);
    }

    public void Update()
    {
        if (isHaveBox && (disappearCountTime += Clock.deltaTime) >= disappearTime) OnBoxDisappearAction?.Invoke();
    }

    public bool GetIsFullCondition() => isCountDown && !isHaveBox;

    /// <returns>A <see cref="BoxType"/>.</returns>
    public int CreateBox()
    {
        (isHaveBox, disappearCountTime) = (true, 0);
        PlayerDataMgr hero = PlayerDataMgr.Instance;
        bool isFull = hero.IsFullCoinMultiplierCheck() && hero.IsFullDamageCheck() && hero.IsFullHpCheck();
        return (int)(!isFull && Chance.Range(0, 100) < 51 ? BoxType.LevelUp : BoxType.Gold);
    }

    public void BoxDisappear()
    {
        isCountDown = isHaveBox = false;
        disappearCountTime = 0;
        LastTime = KeptTime.now;
    }
}
