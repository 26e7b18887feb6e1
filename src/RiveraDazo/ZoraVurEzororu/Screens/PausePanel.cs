namespace ZoraVurEzororu;

public class PausePanel : YBasePanel;
