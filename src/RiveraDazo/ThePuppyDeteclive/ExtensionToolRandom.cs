namespace ThePuppyDeteclive;

/// <summary>May draw numbers.</summary>
public interface ExtensionToolRandom;
