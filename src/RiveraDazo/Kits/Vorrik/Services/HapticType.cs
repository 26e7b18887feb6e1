/*
 * Numbers the haptic presets upward from Selection at 0, with None at -1.
 */
namespace RiveraDazo.Kits.Vorrik;

public enum HapticType { None = -1, Selection, Success, Warning, Failure, LightImpact, MediumImpact, HeavyImpact, RigidImpact, SoftImpact }
