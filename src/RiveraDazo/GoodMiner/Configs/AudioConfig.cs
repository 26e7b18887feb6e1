/*
 * Gives sound paths in two parts: Folder ends in a slash, so Folder + Bgm is where MinerMusic puts
 * its tune.
 */
namespace GoodMiner;

/// <summary>The sounds of the game.</summary>
public static class AudioConfig
{
    public const string Folder = "riveradazo/goodminer/art/audios/";
    public const string Bgm = "bgm.mp3", Catch = "catch.mp3", GetCoin = "getcoin.mp3", FlyCoin = "flycoin.mp3", Button = "button.mp3";
}
