using RiveraDazo.Kits;

namespace RunAndShootEnter;

/// <summary>When the next buff for the start of a run is due.</summary>
public class BuffStartMgr : LazySingleton<BuffStartMgr>, IUpdate
{
    public const string Key_RunAndShooting_BuffStartTime = "Key_RunAndShooting_BuffStartTime";

    /// <summary>Seconds from one to the next.</summary>
    public const int TotalTime = 120;

    DateTime _lastTime;

    /// <summary>Seconds until it is due.</summary>
    public float countTime = TotalTime;
    public bool isCountDown, isHaveBox;
    public float disappearTime = 30, disappearCountTime;

    public Action OnCreateBuffStartAction, OnDisappearBuffStartAction;

    /// <summary>When the last one was taken, or gone.</summary>
    public DateTime LastTime
    {
        get => _lastTime;
        set => KeptTime.Write(Key_RunAndShooting_BuffStartTime, _lastTime = value);
    }

    public void LoadData()
    {
        _lastTime = KeptTime.ReadOrBegin(Key_RunAndShooting_BuffStartTime);
        float gone = (float)(KeptTime.now - _lastTime).TotalSeconds;
        isCountDown = gone >= TotalTime;
        countTime = isCountDown ? TotalTime : TotalTime - gone;
        UpdataMgr.Rigist(this);
    }

    // Time is asked for at the start alone.
    public void Update() { }

    public bool IsCondition() => isCountDown || !isHaveBox;
    public void ShowBuffStart() => (isHaveBox, disappearCountTime) = (true, 0);

    public void BuffStartDisappear()
    {
        isCountDown = isHaveBox = false;
        disappearCountTime = 0;
        LastTime = KeptTime.now;
    }
}
