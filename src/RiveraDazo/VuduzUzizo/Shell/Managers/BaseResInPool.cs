namespace vuskVuduzUzizo.SampleFrame02.Scripts.Base.Manager.Manager;

/// <summary>An asset that the pool keeps.</summary>
public interface BaseResInPool;
