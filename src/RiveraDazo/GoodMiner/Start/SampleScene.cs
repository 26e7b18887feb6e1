/*
 * Adds nothing to UniformScene, so Init and OnDestroy run as inherited.
 */
namespace GoodMiner;

public class SampleScene : UniformScene;
