/*
 * Keeps the player's power and gives points back over time while it is below _allPow. expendPow
 * starts the count when power drops below that limit, Update adds points by the real time since
 * startTime, and the curPow setter stops the count at the limit. countDown is only the figure to
 * show and decides no point. Init has to run first, since the limit is 0 before it.
 */
using RiveraDazo.Kits;

namespace RunAndShootEnter;

/// <summary>The player's power: it comes back by itself up to a limit, gifts may go past it.</summary>
public class PowMgr : LazySingleton<PowMgr>, IUpdate
{
    public const string keyPow = "Pow", keyPowLastTime = "PowStartTime";

    /// <summary>A shown rest below this begins anew.</summary>
    const int LeastRest = 6;

    int _curPow, _allPow, timeStep;

    /// <summary>Power is coming back.</summary>
    bool isCountDown;
    DateTime _startTime;

    /// <summary>Seconds for a point.</summary>
    public int EnergyRecoveryStep = 120;

    /// <summary>As it is shown until the next point.</summary>
    float countDown = 120;

    public Action refreshEvent;

    public bool IsCountDown => isCountDown;
    public float GetPowNumTime => countDown;

    public DateTime startTime
    {
        get => _startTime;
        set => KeptTime.Write(keyPowLastTime, _startTime = value);
    }

    public int curPow
    {
        get => _curPow;
        set
        {
            if (value == _curPow) return;
            // Below the limit isCountDown stays as it was, so expendPow has to start the count
            // itself.
            if (value >= _allPow) isCountDown = false;
            else if (value < 0) (value, isCountDown) = (0, true);
            Preferences.SetInt(keyPow, _curPow = value);
        }
    }

    public void Init()
    {
        (_allPow, timeStep) = (30, EnergyRecoveryStep);
        // Without a kept time the player begins with full power, and no count runs.
        if (!KeptTime.TryRead(keyPowLastTime, out DateTime kept)) curPow = _allPow;
        else
        {
            _curPow = Preferences.GetInt(keyPow, _allPow);
            isCountDown = _curPow < _allPow;
            if (isCountDown) (_startTime, countDown) = (kept, (int)(KeptTime.now - kept).TotalSeconds % timeStep);
        }
        UpdataMgr.Rigist(this);
    }

    public void Update()
    {
        if (!isCountDown) return;
        int gone = (int)(KeptTime.now - _startTime).TotalSeconds;
        if (gone > timeStep)
        {
            Log.Info("diffSeconds = " + gone);
            // Several points may be due at once, as after a pause: 250 seconds give 250 / 120 = 2.
            AddPow(gone / timeStep, false);
            startTime = KeptTime.now;
            int rest = gone % timeStep;
            countDown = rest < LeastRest ? EnergyRecoveryStep : rest;
        }
        if ((countDown -= Clock.deltaTime) < 0) countDown = EnergyRecoveryStep;
    }

    /// <param name="isProp">A gift may go past the most that comes by itself.</param>
    public void AddPow(int pow, bool isProp)
    {
        // From 28, a gift of 5 makes 33, while 5 points that come by themselves stop at 30.
        if (isProp) curPow += pow;
        else if (curPow < _allPow) curPow = Math.Min(curPow + pow, _allPow);
    }

    public bool expendPow(int pow)
    {
        if (!hasEnoughPow(pow)) return false;
        if (pow == 0) return true;
        curPow -= pow;
        // Gifts may have lifted power past the limit: 35 - 5 = 30 starts no count, 35 - 6 = 29
        // does. A count that already runs keeps its startTime, so spending again does not put off
        // the next point.
        if (curPow >= _allPow || isCountDown) return true;
        isCountDown = true;
        SaveCurTime();
        countDown = EnergyRecoveryStep;
        return true;
    }

    public bool hasEnoughPow(int pow) => curPow >= pow;
    public void SaveCurTime() => startTime = KeptTime.now;
}
