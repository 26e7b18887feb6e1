/// <summary>A text that takes touches, also while it is empty.</summary>
public class Touchable : Label;
