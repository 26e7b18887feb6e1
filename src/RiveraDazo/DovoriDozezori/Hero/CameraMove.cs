/*
 * Takes its behaviour from the base, passing itself as type argument.
 */
namespace DovoriDozezoriEnter;

public class CameraMove : RiveraDazo.Kits.CameraTremble<CameraMove>;
