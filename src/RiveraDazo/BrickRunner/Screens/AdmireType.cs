namespace BrickRunnerEnter;

/// <summary>Words of praise.</summary>
public enum AdmireType { Good, Greate, Yahoo, Yeah, Prefect }
