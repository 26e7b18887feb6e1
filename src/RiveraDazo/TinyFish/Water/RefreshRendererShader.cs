namespace RiveraDazo.TinyFish;

/// <summary>Does nothing: shaders come with their materials.</summary>
public class RefreshRendererShader : Component;
