/*
 * Tells ReportLevel of IBaseSDK what has happened to the numbered level.
 */
namespace BrickRunnerEnter.SDKs;

public enum LevelStatus { Start, Finish, Fail }
