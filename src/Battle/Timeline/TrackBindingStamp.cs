namespace Ostrel.Battle;

/// <summary>Whom a track of a skill works on.</summary>
public enum TrackBindingStamp { Binding_Default, Binding_Src, Binding_Dest, Binding_SrcArea, Binding_DestArea }
