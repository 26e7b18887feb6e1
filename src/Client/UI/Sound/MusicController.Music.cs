using Ostrel.Base;

namespace Ostrel.Script;

// Background music: a new track waits until the old one has faded out.
public partial class MusicController
{
    const float Faint = 0.01f, Full = 0.99f;

    public static eMusicState musicState;
    public static int nextMusicID;
    public static SoundClip nextMusic;

    /// <summary>Told the length in seconds of every track that is set.</summary>
    public static ScriptFunction musicCallback;

    /// <summary>The speed of the fade. The volume itself is <see cref="tempVolume"/>.</summary>
    public static float curVolume;
    public static float smoothTime = 0.2f;
    public static float tempVolume;

    public static void SetBackgroundMusic(int id, bool auto, bool loop, ScriptFunction callback)
    {
        (autoPlay, loopPlay, musicCallback) = (auto, loop, callback);
        if (AS != null) (AS.playOnStart, AS.loop) = (auto, loop);
        AssetLoader.LoadAssetAsync(BasePath + id + ".mp3", null, clip =>
        {
            if (AS == null || !AS.isPlaying) PlayMusic(id, clip as SoundClip);
            else (nextMusicID, nextMusic, musicState) = (id, clip as SoundClip, eMusicState.isStopping);
        });
    }

    /// <summary>Puts a loaded track on the music channel at once.</summary>
    public static void PlayMusic(int id, SoundClip clip)
    {
        if (PlayingID != 0 && PlayingID != id) GiveBack(BasePath + PlayingID + ".mp3");
        PlayingID = id;
        if (AS == null) return;
        AS.clip = clip;
        try
        {
            if (clip != null) musicCallback?.Run(clip.length);
        }
        finally
        {
            musicState = eMusicState.isBeginning;
            // Its first moment is heard before the next Update.
            AS.volume = tempVolume;
            if (autoPlay) AS.Play();
        }
    }

    public override void Update()
    {
        if (musicState == eMusicState.isStopping)
        {
            tempVolume = Follow.Value(tempVolume, 0, ref curVolume, smoothTime);
            if (tempVolume <= Faint)
            {
                tempVolume = 0;
                musicState = eMusicState.isStoped;
                PlayMusic(nextMusicID, nextMusic);
            }
            AS.volume = tempVolume;
        }
        else if (musicState == eMusicState.isBeginning)
        {
            tempVolume = Follow.Value(tempVolume, 1, ref curVolume, smoothTime);
            if (tempVolume >= Full)
            {
                tempVolume = 1;
                musicState = eMusicState.isPlaying;
            }
            AS.volume = tempVolume;
        }
    }
}
