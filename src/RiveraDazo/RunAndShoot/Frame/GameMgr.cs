using System.Collections;
using RiveraDazo.Kits;

namespace RunAndShootEnter;

/// <summary>How far the player has come, and whether a run goes on.</summary>
public class GameMgr : LazySingleton<GameMgr>
{
    public string Key_curLevel = "Key_curLevel";
    public string Key_RunAndShooting_HeightestLevel = "Key_RunAndShooting_HeightestLevel";
    public string Key_RunAndShooting_CurGameType = "Key_RunAndShooting_CurGameType";
    public string Key_RunAndShooting_curRank = "Key_RunAndShooting_curRank";

    /// <summary>A run goes on and is not paused.</summary>
    public bool isPlaying;

    int _curLevel = 1, _heightestLevel = 1, _curRank = 1;
    bool _isOpenTest;

    /// <summary>0 looks for stage 0, whatever is played.</summary>
    int _curGameType = 1;

    public event Action onStartGame;

    public int CurLevel => _curLevel;

    /// <summary>The client's number decides what is played.</summary>
    public bool IsOpenTest => _isOpenTest;

    public int HeightestLevel
    {
        get
        {
            Log.Info("当前_heightestLevel" + _heightestLevel);
            return _heightestLevel;
        }
    }

    /// <summary>The best floor that was reached in this level.</summary>
    public int CurRank
    {
        get
        {
            Log.Info("当前rank" + _curRank);
            return _curRank;
        }
    }

    public int CurGameType
    {
        // Kept: reading it sets it back.
        get => _curGameType = 1;
        set => Preferences.SetInt(Key_RunAndShooting_CurGameType, _curGameType = value);
    }

    public void LoadingDta(int index, bool isOpenTest)
    {
        _isOpenTest = isOpenTest;
        isPlaying = false;
        _curLevel = _heightestLevel = Preferences.GetInt(Key_RunAndShooting_HeightestLevel, 1);
        if (isOpenTest)
        {
            SetCurLevel(index);
            // Who plays an old level again keeps what he has reached.
            _heightestLevel = Math.Max(_heightestLevel, index);
            _curGameType = index == 0 ? 0 : 1;
        }
        _curRank = Preferences.GetInt(Key_RunAndShooting_curRank, 1);
    }

    public void StartPlayerGame()
    {
        isPlaying = true;
        onStartGame?.Invoke();
    }

    /// <summary>Waits so many seconds of play: a pause holds what is under way.</summary>
    public IEnumerator Played(float seconds)
    {
        for (; seconds > 0; seconds -= isPlaying ? Clock.deltaTime : 0) yield return null;
    }

    /// <summary>The number of the stage in its table.</summary>
    public int ReturnInfoId() => _curGameType == 0 ? 0 : _curLevel;

    /// <summary>The level is won. One that was won before changes nothing.</summary>
    public void AddCurLevel()
    {
        if (_curLevel < _heightestLevel) return;
        SetCurLevel(_curLevel + 1);
        Preferences.SetInt(Key_RunAndShooting_curRank, _curRank = 1);
        if (_heightestLevel < _curLevel) Preferences.SetInt(Key_RunAndShooting_HeightestLevel, _heightestLevel = _curLevel);
    }

    public void SetCurRank(int curRank)
    {
        if (curRank > _curRank) Preferences.SetInt(Key_RunAndShooting_curRank, _curRank = curRank);
    }

    public void SetCurLevel(int level) => Preferences.SetInt(Key_curLevel, _curLevel = level);

    public bool JudgePassCurLevel() => _curLevel >= _heightestLevel;
}
