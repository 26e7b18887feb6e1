namespace ThePuppyDeteclive;

/// <summary>A look within a breed. The last one is the dog that a level introduces.</summary>
public enum DogDeformation { deformation01, deformation02, deformation03, deformation04, deformation05, deformation06, deformation07, invalid }
