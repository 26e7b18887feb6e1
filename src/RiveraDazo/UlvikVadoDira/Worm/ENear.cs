namespace RiveraDazo.UlvikVadoDira;

/// <summary>On which side a neighbour is. One more is a quarter turn to the left.</summary>
public enum ENear { Error = -1, None, Left, Down, Right, Up }
