namespace vuskVuduzUzizo.SampleFrame02.Scripts.Base.Manager.Manager;

/// <summary>All listeners of one event.</summary>
public interface IEventInfos;
