/*
 * Each value's position picks its source in AudiosMgr.Audios, so keep both in order.
 */
namespace DazidAzu;

public enum AudioType { OpenBox, Slider, SpeedUp, Car, Water, Bricks }
