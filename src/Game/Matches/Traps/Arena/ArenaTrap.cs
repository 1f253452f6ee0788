namespace Torvane;

/// <summary>
/// Something that troubles the player's half of the field for a while. What all of
/// them share: hazards that come one after another, and a mark that tells where.
/// </summary>
public abstract class ArenaTrap : Component
{
    protected const float NoticeTime = 1.5f;

    /// <summary>Shows where something will be: one for each hazard that can come at the same time.</summary>
    public SceneObject[] noti = [];

    protected float nextTime;

    /// <summary>Seconds from now until the next hazard, which comes so much later than the one before it.</summary>
    protected float Queue(float least, float most) => nextTime += Rand.Range(least, most);

    protected static IEnumerator<Wait> Warn(SceneObject mark, float seconds)
    {
        mark.SetActive(true);
        yield return seconds;
        mark.SetActive(false);
    }

    protected IEnumerator<Wait> Warn(int mark, Vector2 at, float seconds)
    {
        noti[mark].Transform.Position = at;
        return Warn(noti[mark], seconds);
    }

    protected static Transform Place(string hazard, Vector2 at) => BulletController.SpawnImpact(hazard, at, 0, ImpactType.BulletImpact, false, 1);
}
