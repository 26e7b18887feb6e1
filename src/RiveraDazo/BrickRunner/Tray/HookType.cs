namespace BrickRunnerEnter;

/// <summary>What an editor may fill a field with.</summary>
public enum HookType { Component, Prefab, GameObject }
