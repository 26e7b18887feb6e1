/*
 * Tells whether a PointsInfo stands for an image or a text.
 */
namespace Revarovo;

public enum POINTTYPE { IMAGE, TEXT }
