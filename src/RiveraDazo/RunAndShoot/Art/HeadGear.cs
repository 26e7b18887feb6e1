namespace Art;

/// <summary>What makes one hero known from another, from behind.</summary>
enum HeadGear { Spikes, Tail, Helmet, Ears, Band }
