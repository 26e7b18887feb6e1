namespace MischievousDog;

/// <summary>The birds, in the order of the level's templates and of the panel's pictures.</summary>
public enum BulletType { bullet1, bullet2, bullet3 }
