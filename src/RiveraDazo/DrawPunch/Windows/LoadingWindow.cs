namespace DrawPunchEnter;

/// <summary>While something loads. Nothing in this game takes so long.</summary>
public class LoadingWindow : BaseWindowWrapper<LoadingWindow>;
