namespace Engine;

/// <summary>One part of a posted form. With a file name the server takes it as a file.</summary>
public sealed record WebPart(string name, byte[] bytes, string fileName = null, string contentType = null);
