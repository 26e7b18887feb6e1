/*
 * Names the screen layers, with NoneLayer as the default value.
 */
namespace BrickRunnerEnter;

public enum LayerId { NoneLayer, SplashLayer, MainLayer, GameLayer }
