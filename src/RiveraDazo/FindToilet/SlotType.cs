namespace FindToilet;

/// <summary>How many rooms a house has.</summary>
public enum SlotType { Small = 4, Middle = 6, Big = 8 }
