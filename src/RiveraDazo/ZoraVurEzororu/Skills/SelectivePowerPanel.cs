namespace ZoraVurEzororu;

/// <summary>After a wave: choose one of three powers.</summary>
public class SelectivePowerPanel : YBasePanel;
