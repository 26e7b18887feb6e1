/*
 * Holds only None, which SoundManager passes on as number 0.
 */
namespace ZirovUdaravuriru;

public enum SoundType { None }
