/*
 * Adds nothing to Component, so it only marks an object.
 */
namespace ZoraVurEzororu;

public class LevelController : Component;
