namespace BasketBallMachine;

// Kept for the templates that carry it.
public class FrontGuard : Component;
