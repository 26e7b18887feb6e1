namespace AirPlaneVaz;

/// <summary>What things are, by the tags that their templates have.</summary>
static class Tags
{
    public const string Plane = "tag1", PlaneBullet = "tag2", Enemy = "tag5", EnemyBullet = "tag6", HealthItem = "tag7", PowerItem = "tag8", Boss = "tag10";
}
