using Ostrel.Base;

namespace Ostrel.Script;

/// <summary>
/// The client's player: music with fades between tracks, interface sounds, effects, voices of heroes and ambience. Each
/// sound is a bundle of its own, called by its number.
/// </summary>
[ScriptSlots]
public partial class MusicController : Component
{
    /// <summary>The track on the music channel; 0 is none.</summary>
    public static int PlayingID;
    public static bool autoPlay = true, loopPlay = true;

    /// <summary>Only kept for scripts: this sound's bundle is given back at the end.</summary>
    public static int uiSoundID;

    public static SoundMixer mixer;

    // Music, effects, ambience, interface sounds, voices.
    public static SoundSource AS, uiFxAudio, BGS, uiAudio, heroAudio;

    public static string basePath = "art/sound/bgm/", uiPath = "art/sound/ui/", heroPath = "art/sound/hero/";

    // Whose bundles the channels hold; 0 is none.
    public static int recordeUIID, recordeFxID, recordeHEROID, recordeBGSID;

    public static string BasePath { get => basePath; set => basePath = value; }
    public static string UiPath { get => uiPath; set => uiPath = value; }
    public static string HeroPath { get => heroPath; set => heroPath = value; }

    public override void Start()
    {
        mixer = SoundEngine.Instance.mixer;
        uiAudio = AddChannel("Master/UI");
        AS = AddChannel("Master/BGM");
        BGS = AddChannel("Master/SFX/BGS");
        BGS.loop = true;
        uiFxAudio = AddChannel("Master/SFX");
        heroAudio = AddChannel("Master/SFX/CV");
        Persist(gameObject);
    }

    SoundSource AddChannel(string group)
    {
        var channel = gameObject.AddComponent<SoundSource>();
        channel.group = GroupOf(group);
        return channel;
    }

    /// <summary>The first group of this path, or null.</summary>
    internal static SoundGroup GroupOf(string path) => mixer != null && mixer.FindGroups(path) is [var first, ..] ? first : null;

    public override void OnDestroy()
    {
        if (PlayingID != 0) GiveBack(BasePath + PlayingID + ".mp3");
        if (uiSoundID != 0) GiveBack(UiPath + uiSoundID + ".mp3");
        PlayingID = uiSoundID = 0;
        mixer = null;
        // The next controller's channels begin without clips.
        recordeUIID = recordeFxID = recordeHEROID = recordeBGSID = 0;
        (musicState, tempVolume, curVolume) = (eMusicState.isStoped, 0, 0);
        (nextMusicID, nextMusic, musicCallback) = (0, null, null);
    }

    public static void SetUISound(int id)
    {
        if (id == recordeUIID)
        {
            if (uiAudio != null) uiAudio.Play();
            return;
        }
        AssetLoader.LoadAssetAsync(UiPath + id + ".mp3", null, clip => Put(uiAudio, clip, UiPath, ".mp3", id, ref recordeUIID));
    }

    public static void PlayFxAudio(int id, bool auto, bool loop) => AssetLoader.LoadAssetAsync(UiPath + id + ".mp3", null, clip =>
    {
        if (uiFxAudio != null) (uiFxAudio.playOnStart, uiFxAudio.loop) = (auto, loop);
        Put(uiFxAudio, clip, UiPath, ".mp3", id, ref recordeFxID);
    });

    public static void PlayHeroAudio(int id) =>
        AssetLoader.LoadAssetAsync(HeroPath + id + ".mp3", null, clip => Put(heroAudio, clip, HeroPath, ".mp3", id, ref recordeHEROID));

    public static void StopHeroAudio() => Stop(heroAudio, HeroPath, ".mp3", ref recordeHEROID);

    public static void PlayBGSAudio(int id)
    {
        if (id == 0 || id == recordeBGSID) return;
        AssetLoader.LoadAssetAsync(basePath + id + ".ogg", null, clip => Put(BGS, clip, basePath, ".ogg", id, ref recordeBGSID));
    }

    public static void StopBGSAudio() => Stop(BGS, basePath, ".ogg", ref recordeBGSID);

    /// <summary>Plays a sound that has arrived, in place of the channel's last one.</summary>
    static void Put(SoundSource channel, object clip, string path, string ending, int id, ref int recorded)
    {
        Release(path, ending, ref recorded);
        recorded = id;
        if (channel == null)
        {
            // It arrived after the end.
            Release(path, ending, ref recorded);
            return;
        }
        channel.clip = clip as SoundClip;
        channel.Play();
    }

    static void Stop(SoundSource channel, string path, string ending, ref int recorded)
    {
        if (channel != null) channel.Stop();
        Release(path, ending, ref recorded);
    }

    static void Release(string path, string ending, ref int recorded)
    {
        if (recorded != 0) GiveBack(path + recorded + ending);
        recorded = 0;
    }

    // When the client ends, the bundles may be gone first.
    internal static void GiveBack(string bundle)
    {
        if (AssetLoader.IsReady) AssetLoader.UnloadAssetBundle(bundle, false);
    }
}
