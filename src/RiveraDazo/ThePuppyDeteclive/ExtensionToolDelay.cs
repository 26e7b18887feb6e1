namespace ThePuppyDeteclive;

/// <summary>May ask for later calls.</summary>
public interface ExtensionToolDelay;
