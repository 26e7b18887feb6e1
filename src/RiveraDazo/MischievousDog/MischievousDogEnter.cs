/*
 * Connects a level to the client that opened it. Begin asks for the music, copies the level and
 * gives MischievousDogLevelEnter the table of events through which the level reports back.
 * Success, Lose and Fail pass on the result first and then call Freeze, which halts the level and
 * shows the Ending. With state at FINISH all three return at once.
 */
using RiveraDazo.Kits;
using vusk;

namespace MischievousDog;

/// <summary>Slingshot dogs: shoot birds and knock every dog into the water.</summary>
public class MischievousDogEnter : GameEntry<MischievousDogEnter>, IFTinyNet
{
    const string Music = "riveradazo/mischievousdog/art/bgm.mp3";

    /// <summary>Of the music. At 0, as callers may expect it, nobody would hear it.</summary>
    public float volum = 1;

    /// <summary>While it is set, a reset does nothing.</summary>
    public bool isFinish;

    public MischievousDogGameData originData = new();

    public int currentLevelId => levelId;

    protected override string template => "riveradazo/mischievousdog/prefab/levelcomponents/alllevelroot.prefab";

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        // A flag left from the last run would block Reset in this one.
        isFinish = false;
        base.Open(levelId, loader, messager);
    }

    protected override void Begin()
    {
        Persist(gameObj);
        LoadTexts("mischievousdog");
        loader(Music, PlayMusic);
        LevelController levels = LevelController.Instance;
        if (!levels.Has(levelId))
        {
            // Leaves before a level is copied, events are handed out or state becomes PLAYING.
            RefuseLevel();
            return;
        }
        levels.JumpTargetLevelUnUseRes(levelId);
        Dictionary<string, Action> events = Commands();
        // MischievousDogLevelEnter looks this up by the exact name, and a missing key would throw.
        events["Success"] = Success;
        gameObj.GetComponent<MischievousDogLevelEnter>().Init(levelId, events);
        state = GAME_STATE.PLAYING;
    }

    void PlayMusic(EngineObject clip)
    {
        // The clip arrives by callback, when the game may already be closed.
        if (clip == null || gameObj == null) return;
        gameObj.AddComponent<SoundSource>();
        SoundSource first = gameObj.GetComponent<SoundSource>();
        (first.volume, first.clip, first.loop) = (volum, (SoundClip)clip, true);
        first.Play();
    }

    public override void Reset() { if (!isFinish) base.Reset(); }

    public void Success()
    {
        if (state == GAME_STATE.FINISH) return;
        Log.Info("Success");
        Finish(true);
    }

    public override void Lose()
    {
        if (state == GAME_STATE.FINISH) return;
        Log.Info("Fail");
        Finish(false);
    }

    void Finish(bool won)
    {
        End(won);
        Freeze(won);
    }

    public override void Fail()
    {
        if (state == GAME_STATE.FINISH) return;
        // base.Fail takes the place of End here; Freeze follows either way.
        base.Fail();
        Freeze(false);
    }

    void Freeze(bool won)
    {
        // The client may have closed the game in answer, or the number had no level.
        MischievousDogBehaviour level = MischievousDogBehaviour.Instance;
        if (gameObj == null || level == null) return;
        level.pause?.Invoke();
        gameObj.GetComponent<Ending>().Show(won);
    }
}
