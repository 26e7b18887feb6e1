/*
 * Takes a level's data in OnLevelEnter, keeps a copy in its fields, and passes it to
 * TempGameProcessManager, whose setter starts the level. From Awake on it listens to the game: the
 * head total and the correct finds go to ThePuppyDetecliveEnter as goal and reached, and a win or
 * a fail ends in Finish or Lose. The starting volumes come from there too. OnDestroy puts the
 * shared values in GamePlayParams back, because they are static and outlive the level.
 */
namespace ThePuppyDeteclive;

/// <summary>Stands between the level and the client: hands the level its data, plays the music, and tells how it ended.</summary>
public class TempGameManager : LevelSingle<TempGameManager>, IUseGameProcessEvents
{
    /// <summary>May be missing.</summary>
    public SoundSource BackGroundAudio;

    /// <summary>
    /// Filled by OnLevelEnter; PropCDHealth takes the level's PropCDFreeze.
    /// </summary>
    public int LevelIndex, PropCDHealth, PropCDResetTimer, PropCDErase, RoundNum;
    public List<DogInfo> AvailableDogs;
    public List<EachRoundData> RoundDatas;

    float _bgmVolume = 1, _fxVolume = 1;

    /// <remarks>Kept: writing it changes nothing.</remarks>
    public float BGMVolume { get => _bgmVolume; set { } }

    public float FXVolume
    {
        get => _fxVolume;
        // The field and the audio manager get the same clamped value: 1.5 becomes 1 in both.
        set => SetFxVolume(_fxVolume = Maths.Clamp01(value));
    }

    public override void Awake()
    {
        BecomeInstance();
        _fxVolume = ThePuppyDetecliveEnter.effectVolume;
        Persist(gameObject);
        RegisterAllEvents();
    }

    public override void Start()
    {
        if (BackGroundAudio != null)
        {
            BackGroundAudio.volume = ThePuppyDetecliveEnter.bgmVolume;
            BackGroundAudio.Play();
        }
        // Left until Start because it goes through TempGameAudioManager.Instance, which is set in
        // that component's Awake.
        SetFxVolume(_fxVolume);
    }

    public void RegisterAllEvents()
    {
        this.Listen<GameStartEvent>(OnGameStart);
        this.Listen<GameWinEvent>(OnGameWin);
        this.Listen<GameFailEvent>(OnGameFail);
        // For the card at the end.
        this.Listen<SetDogHeadTotalEvent>(e => ThePuppyDetecliveEnter.Instance.goal = e.Count);
        this.Listen<TouchCorrectDogEffectEvent>(_ => ThePuppyDetecliveEnter.Instance.reached++);
    }

    public void UnRegisterAllEvents() { }

    public void OnLevelEnter(LevelData levelData)
    {
        GamePlayParams.LevelIndex = LevelIndex = levelData.LevelIndex;
        (PropCDHealth, PropCDResetTimer, PropCDErase) = (levelData.PropCDFreeze, levelData.PropCDResetTimer, levelData.PropCDErase);
        (RoundNum, AvailableDogs, RoundDatas) = (levelData.RoundNum, levelData.AvailableDogs, levelData.RoundDatas);
        // The setter runs EnterLevel at once, so the fields above and GamePlayParams.LevelIndex
        // have to be filled before it.
        TempGameProcessManager.Instance.LevelData = levelData;
        GamePlayParams.IsRestartBtnClicked = false;
    }

    public void OnGameStart(GameStartEvent e) { }

    public void OnGameWin(GameWinEvent e)
    {
        Log.Warning("GameManager-->Win");
        ThePuppyDetecliveEnter.Instance.Finish();
    }

    public void OnGameFail(GameFailEvent e)
    {
        Log.Warning("GameManager-->Fail");
        ThePuppyDetecliveEnter.Instance.Lose();
    }

    public void SetFxVolume(float volume) => TempGameAudioManager.Instance.SetFXVolume(volume);

    /// <summary>The next level finds the shared values as if it were the first.</summary>
    public void ResetParams()
    {
        GamePlayParams.EachReduction.Reset(0);
        GamePlayParams.Heart.Reset(0);
        GamePlayParams.ClearRoundMaxHeart.Reset(0);
        GamePlayParams.RoundCounter.Reset(0);
        GamePlayParams.GoNextRoundDogNum.Reset(0);
        GamePlayParams.CurrentRoundCorrectDogNum.Reset(0);
        // IsScrollLevel has to be cleared here: EnterLevel only ever switches it on, so a leftover
        // true would make an ordinary level count as a wide one.
        GamePlayParams.IsReturnBtnClicked = GamePlayParams.IsRestartBtnClicked = GamePlayParams.IsClearRound = GamePlayParams.IsScrollLevel = false;
        GamePlayParams.IsFirstRound = true;
        GamePlayParams._dogFuncsAll.Clear();
    }

    public override void OnDestroy()
    {
        ResetParams();
        UnRegisterAllEvents();
    }
}
