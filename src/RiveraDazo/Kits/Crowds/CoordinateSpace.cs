namespace InstancedVAT;

/// <summary>Whether a copy stands where its root is, or as its model stands on the root.</summary>
public enum CoordinateSpace { RootNode, ModelNode }
