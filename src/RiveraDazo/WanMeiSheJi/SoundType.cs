namespace WanMeiSheJi;

/// <summary>The order of the sound manager's clips.</summary>
public enum SoundType
{
    Btn,

    /// <summary>A guard falls, and their chief.</summary>
    jinzhan, jinzhanboss,
    playerdie,

    /// <summary>An archer falls, and one with several bows; a hostage cries like him.</summary>
    yuancheng, yuanchengboss,

    /// <summary>A bow, and an arrow that is stopped.</summary>
    sheji, dedang,
}
