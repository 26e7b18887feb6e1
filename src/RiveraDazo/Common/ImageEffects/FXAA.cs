/*
 * Offers the FXAA of vusk.MiniGameBase in this namespace, for camera objects.
 */
namespace RiveraDazo.lib_Fendral.ImageEffects;

[Requires(typeof(Camera))]
public class FXAA : vusk.MiniGameBase.FXAA;
