/*
 * The order gives the numbers, from None = 0 to WP = 8.
 */
namespace ZizedOzoziru.QoppCore;

public enum DeviceType { None, iPhone, iPad, iTouch, Mac, Android, Windows, AndroidTV, WP }
