/*
 * Fixed names of sounds, where the value may be shorter than the constant's name: eatMusic is
 * "eat".
 */
namespace RiveraDazo.TinyFish.Config;

public static class AudioNameConst
{
    public const string backgroundMusic = "backgroundMusic", startMusic = "startMusic", eatMusic = "eat", dieMusic = "die",
        ding = "ding", click = "click", sucessMusic = "sucessMusic", loseMusic = "loseMusic";
}
