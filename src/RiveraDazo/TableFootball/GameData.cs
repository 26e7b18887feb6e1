using vusk;

namespace RiveraDazo.TableFootball;

/// <summary>The match. <see cref="TableFootballGame"/> owns it and lends it to all others.</summary>
public struct GameData
{
    /// <summary>Hit effects are made below it.</summary>
    public Transform gameRoot;

    /// <summary>Nothing runs unless it says PLAYING.</summary>
    public GAME_STATE state;

    /// <summary>The clock of the match in seconds, now and one frame ago.</summary>
    public float gameTime, previousTime;
    public Camera gameCamera;

    /// <summary>Where the camera stood before the first shot shook it.</summary>
    public Vector3 cacheCameraPos;
    public bool hasCacheCameraPos;
    public Tween cameraShakeHandle;

    /// <summary>The first and the last figure of the level.</summary>
    public TFPlayer ourGoalkeeper, oppGoalkeeper;

    /// <summary>The player's figure that aims with the ball.</summary>
    public TFPlayer dragingPlayer;
    public Vector3 dragingDirection;

    /// <summary>From 0 to 1.</summary>
    public float dragingStrength;

    public Football football;

    /// <summary>Where the ball drops in for each side.</summary>
    public Vector3 ourStartPos, oppStartPos;
    public Transform ourGoal, oppGoal;

    /// <summary>Backward passes of the opponent since the last goal.</summary>
    public int passToBackCount;
    public PlayerColorConfig oppColor;
    public GameUI ui;
    public LevelConfig levelConfig;
    public GlobalConfig globalConfig;
    public PlayerInput input;
    public int ourScore, oppScore;
    public AudioFactory audioFactory;
    public GlobalSetting globalSetting;

    /// <summary>After the last shot the opponent's keeper may throw himself to the side.</summary>
    public bool putDefend;

    /// <summary>Clock and drags stand: countdown, half-time, cheering.</summary>
    public bool pause;

    /// <summary>The final whistle has sounded.</summary>
    public bool end;

    public HitEffect hitEffect;
    public List<HitEffect> hitEffects;

    /// <summary>The clock passed this time in this frame.</summary>
    public readonly bool IsTimePoint(float time) => previousTime < time && time <= gameTime;

    public readonly bool Playing => state == GAME_STATE.PLAYING && !pause && !end;

    public readonly bool isTutorial => levelConfig.id == 1;

    public readonly void GenerateHitEffectAuto(Vector3 position, float scale)
    {
        HitEffect effect = hitEffects.Find(e => !e.gameObject.activeSelf);
        if (effect == null) hitEffects.Add(effect = Copy(hitEffect, gameRoot));
        effect.gameObject.SetActive(false);
        effect.transform.position = position;
        effect.transform.localScale = new Vector3(scale, scale, 1);
        effect.InitScale = scale;
        effect.gameObject.SetActive(true);
    }

    /// <summary>For a strong shot.</summary>
    public void DoCameraShake(bool weak)
    {
        StopCameraShake();
        if (!hasCacheCameraPos) (cacheCameraPos, hasCacheCameraPos) = (gameCamera.transform.position, true);
        GlobalSetting g = globalSetting;
        cameraShakeHandle = weak
            ? gameCamera.transform.ShakePosition(Vector3.one * g.WeakStrength, g.WeakDuration, g.WeakVibrato)
            : gameCamera.transform.ShakePosition(Vector3.one * g.StrongStrength, g.StrongDuration, g.StrongVibrato);
    }

    public void StopCameraShake()
    {
        if (cameraShakeHandle is { isPlaying: true })
        {
            cameraShakeHandle.Stop();
            if (hasCacheCameraPos) gameCamera.transform.position = cacheCameraPos;
        }
        cameraShakeHandle = null;
    }
}
