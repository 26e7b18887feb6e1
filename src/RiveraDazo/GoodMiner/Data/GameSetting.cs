/*
 * Gives the settings one face: the sound properties read and write straight through to the audio
 * manager, so no copy can differ from it, while Save writes the table of SettingData.
 */
using RiveraDazo.Kits;

namespace GoodMiner;

/// <summary>What the player can switch. Sounds are kept by the audio manager.</summary>
public class GameSetting : LazySingleton<GameSetting>, IGameSetting
{
    public bool SwitchBGMAudio { get => GI.AudioMgr.OpenBGMAudio; set => GI.AudioMgr.OpenBGMAudio = value; }
    public bool SwitchEffectAudio { get => GI.AudioMgr.OpenEffectAudio; set => GI.AudioMgr.OpenEffectAudio = value; }
    public float VolumeBGM { get => GI.AudioMgr.VolumeBGM; set => GI.AudioMgr.VolumeBGM = value; }
    public float VolumeEffect { get => GI.AudioMgr.VolumeEffect; set => GI.AudioMgr.VolumeEffect = value; }
    /// <summary>
    /// Lives in this object, and is false until someone sets it.
    /// </summary>
    public bool SwitchVibration { get; set; }
    public void Save() => SettingData.Save();
}
