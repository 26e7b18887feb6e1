namespace LastPiecesEnter;

/// <summary>While the table of chances is read, which takes no time that one could see.</summary>
public class LoadingWindow : BaseWindowWrapper<LoadingWindow>;
