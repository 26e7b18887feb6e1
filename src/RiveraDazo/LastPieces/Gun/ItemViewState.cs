namespace LastPiecesEnter;

/// <summary>Of a gun, a ball or a piece: free, in play, or a piece that is knocked down. Nothing is ever chosen.</summary>
public enum ItemViewState { None, Use, Pass, Choose }
