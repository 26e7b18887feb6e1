/*
 * An empty interface that marks a type and demands no members of it.
 */
namespace vusk.Vantor;

public interface IEntity;
