/*
 * Lets a gift be opened and then holds the next one back for EnergyRecoveryStep seconds. OpenGift
 * keeps the time and starts the wait; Update ends it by the real time, so seconds with the game
 * closed count too. Init has to run first, as it sets timeStep and registers for Update.
 */
using RiveraDazo.Kits;

namespace RunAndShootEnter;

/// <summary>When the next gift is due.</summary>
public class GiftMgr : LazySingleton<GiftMgr>, IUpdate
{
    public const string keyGiftLastTime = "keyGiftLastTime";

    /// <summary>Seconds from one to the next.</summary>
    public int EnergyRecoveryStep = 80;
    int timeStep;
    bool isCountDown;
    DateTime _startTime;
    float countDown;

    public bool IsCountDown => isCountDown;
    public float GetGiftTime => countDown;

    public DateTime startTime
    {
        get => _startTime;
        private set => KeptTime.Write(keyGiftLastTime, _startTime = value);
    }

    public void Init()
    {
        timeStep = EnergyRecoveryStep;
        // Without a kept time no wait runs, and the first gift can be opened at once.
        if (KeptTime.TryRead(keyGiftLastTime, out DateTime kept)) (_startTime, isCountDown) = (kept, true);
        UpdataMgr.Rigist(this);
    }

    public void Update()
    {
        if (!isCountDown) return;
        if ((int)(KeptTime.now - _startTime).TotalSeconds >= timeStep) isCountDown = false;
        countDown -= Clock.deltaTime;
    }

    public void OpenGift()
    {
        if (isCountDown) return;
        (isCountDown, countDown) = (true, timeStep);
        SaveCurTime();
    }

    public void SaveCurTime() => startTime = KeptTime.now;
}
