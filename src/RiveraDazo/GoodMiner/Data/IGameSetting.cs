/*
 * Describes the settings a player can switch; changing one and saving are separate steps.
 */
namespace GoodMiner;

public interface IGameSetting
{
    bool SwitchBGMAudio { get; set; }
    bool SwitchEffectAudio { get; set; }
    float VolumeBGM { get; set; }
    float VolumeEffect { get; set; }
    bool SwitchVibration { get; set; }
    void Save();
}
