/*
 * Runs one lane: slider values, from the player or from a recorded run, pass through
 * JoystickValueChange to the runner and, where nobody runs beside him, to the camera. Awake finds
 * the lane's own parts, Start joins LevelMgr's start signal and arranges the view for one lane or
 * two, and StartGame sets the moment from which replay and recording count. CheckBricks breaks
 * walls for a runner who is big enough, and Succ and Failed hand the outcome to LevelMgr together
 * with whose it is.
 */
using System.IO;
using System.Text.Json;

namespace DazidAzu;

/// <summary>
/// A lane with its runner, who is the player's or the rival. It hands him the slider's values, and the rival those of a recorded run.
/// </summary>
public class DazidAzuMgr : Component
{
    /// <summary>From this size on walls break.</summary>
    const float Strong = 0.6f;

    /// <summary>The winner's size: everybody shall see him cheer.</summary>
    const float Proud = 0.42f;

    /// <summary>How fast the player's size follows the slider.</summary>
    public float ScaleLerpT = 2.7f;
    public bool IsAi;

    /// <summary>Records the player's run for a rival.</summary>
    public bool GenAiDat;
    public TextAsset AiDat;
    public LaneView View;

    [NotStored] public PlayerController Player;
    [NotStored] public Box BoxEnd;

    Bricks[] _brickPieces;
    EnvironmentMgr _envMgr;
    AiData _aiDats = new();
    /// <summary>
    /// Its length bounds the replay; it stays empty without a recording, so Replay then does
    /// nothing.
    /// </summary>
    bool[] _usedSteps = [];
    int _usedStepIdx;
    /// <summary>
    /// The value in force, and the one that Update moves towards.
    /// </summary>
    float _sliderValue, _sliderDes;
    bool _smoothSlider, _isAiGame;
    DateTime _startTime;

    public override void Awake()
    {
        View.ShoulderOffset = new Vector3(-1, 6, 20);
        _brickPieces = GetComponentsInChildren<Bricks>();
        BoxEnd = GetComponentInChildren<Box>();
        if (IsAi) transform.localPosition = new Vector3(20, 0, 0);
        Player = GetComponentInChildren<PlayerController>();
        Player.Init(this);
        View.Follow = View.LookAt = Player.transform;
        if (IsAi && AiDat != null)
        {
            _aiDats = JsonSerializer.Deserialize<AiData>(AiDat.text);
            _usedSteps = new bool[_aiDats.Times.Count];
        }
        _envMgr = FindObject<EnvironmentMgr>(inactiveToo: true);
        if (!IsAi) ShowSky(false);
    }

    public override void Start()
    {
        if (LevelMgr.Instance != null) LevelMgr.Instance.AddStartGame(StartGame);
        // A finger that slid on while the course was built anew has started the race already.
        if (isRunning) StartGame();
        DazidAzuMgr[] lanes = FindObjects<DazidAzuMgr>();
        _isAiGame = Array.Exists(lanes, lane => lane.IsAi);
        if (!IsAi)
        {
            Player.UpdateSkin(LevelMgr.Instance.GetSkin());
            return;
        }
        // Only the rival's lane gets here: it sets the player's camera and sky for two lanes, so
        // without a rival the single sky stays.
        foreach (DazidAzuMgr lane in lanes)
        {
            if (lane.IsAi) continue;
            lane.SetCamera();
            lane.ShowSky(true);
        }
        Player.SetAiMat();
        foreach (RunnerMark mark in FindObjects<RunnerMark>(inactiveToo: true))
            if (Array.Find(lanes, lane => lane.IsAi == mark.isRival).Exists(out DazidAzuMgr marked)) mark.Show(marked);
    }

    public override void OnDestroy()
    {
        // Undoes Start, so that LevelMgr does not call a lane that is gone.
        if (LevelMgr.Instance != null) LevelMgr.Instance.RemoveStartGame(StartGame);
    }

    public bool GetIsAi() => IsAi;

    /// <summary>Somebody runs beside the player.</summary>
    public bool GetIsAiGame() => _isAiGame;
    public PlayerController GetPlayer() => Player;

    /// <param name="t">For two lanes.</param>
    public void ShowSky(bool t)
    {
        if (_envMgr != null) _envMgr.ShowSky(t);
    }

    /// <summary>Far enough away to see both lanes.</summary>
    public void SetCamera() => View.ShoulderOffset = new Vector3(-20, 15, 30);

    public void StartGame()
    {
        Player.PlayPlayerAni(PlayerAniTrigger.Walk);
        _startTime = Clock.utcNow;
    }

    static bool isRunning => LevelMgr.Instance != null && LevelMgr.Instance.GetGameState() == GameState.Running;

    double sinceStart => (Clock.utcNow - _startTime).TotalMilliseconds;

    public override void Update()
    {
        Replay();
        if (!_smoothSlider) return;
        // Each frame covers a part of what is left: at 0.02 seconds 0.02 * 2.7 = 5.4 percent. The
        // rival takes the target at once.
        JoystickValueChange(IsAi ? _sliderDes : Maths.Lerp(_sliderValue, _sliderDes, Clock.deltaTime * ScaleLerpT));
    }

    public override void FixedUpdate() => Replay();

    void Replay()
    {
        // One step at most is played per call, and Update and FixedUpdate both call. With times 0,
        // 16 and 33 at 20 milliseconds, two calls play the first two and the third waits. The
        // index is checked before Times is read, and SliderValues must be as long as Times.
        if (!IsAi || !isRunning || _usedStepIdx >= _usedSteps.Length || _aiDats.Times[_usedStepIdx] > sinceStart) return;
        _usedSteps[_usedStepIdx] = true;
        JoystickValueChange(_aiDats.SliderValues[_usedStepIdx]);
        _usedStepIdx++;
    }

    /// <summary>He grows or shrinks there little by little.</summary>
    public void JoystickValueSmoothChange(float value) => (_sliderDes, _smoothSlider) = (value, true);

    public void JoystickValueChange(float value)
    {
        _sliderValue = value;
        Player.JoystickValueChange(value);
        if (!IsAi && !_isAiGame)
        {
            // At 0.5 on land this is (0.125, 3.5, 16); in water it is 4.5 high. Beside a rival the
            // wide view of SetCamera stays.
            View.ShoulderOffset = new Vector3(0.75f * value - 0.25f, 5 * value + (Player.GetIsWater() ? 2 : 1), 20 * value + 6);
            View.TrackedObjectOffset = new Vector3(0, 3.9f * value, 0);
        }
        if (GenAiDat && isRunning) _aiDats.AddStep(sinceStart, value);
    }

    public void CheckBricks(GameObject wall)
    {
        // The runner's trigger repeats this while he stays at the wall, so growing there to 0.6
        // still breaks it; GetIsStrick keeps a wall from being struck twice.
        if (_sliderValue < Strong) return;
        foreach (Bricks one in _brickPieces)
        {
            if (one == null || one.gameObject != wall || one.GetIsStrick()) continue;
            one.Strick();
            AudiosMgr.Instance.PlayAudio(AudioType.Bricks, 1);
        }
    }

    public void Succ()
    {
        if (GenAiDat && Application.isEditor) Write();
        LevelMgr.Instance.Succ(!IsAi);
        // A win of the rival, or one that LevelMgr does not count, gets no cheer.
        if (IsAi || !LevelMgr.Instance.GetIsSucc()) return;
        Player.Cheer();
        JoystickValueSmoothChange(Proud);
        BoxEnd.Succ();
        AudiosMgr.Instance.PlayAudio(AudioType.OpenBox, 1);
    }

    void Write()
    {
        string folder = Folders.data + "/RiveraDazo/DazidAzu/Data/";
        Directory.CreateDirectory(folder);
        // Replaces the recording of the run before.
        File.WriteAllText(folder + "editdata.txt", JsonSerializer.Serialize(_aiDats));
    }

    /// <param name="reason">What the player reads about it.</param>
    public void Failed(string reason = "") => LevelMgr.Instance.Failed(!IsAi, reason);
}
