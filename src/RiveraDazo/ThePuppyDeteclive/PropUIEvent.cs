namespace ThePuppyDeteclive;

/// <summary>For the bar that shows the time.</summary>
public class PropUIEvent { public float fill; }

public class UISliderSetMaxEvent : PropUIEvent;
public class UISliderSetValueEvent : PropUIEvent;
public class UISliderShineEffectEvent : PropUIEvent;
