namespace Torvane;

/// <summary>Two pylons with thunder between them. After each of its strikes they move to another height; after the third they burst.</summary>
public class TrapWallItem : Component
{
    const int Strikes = 3;
    const float StrikeTime = 3, MoveTime = 1, RestTime = 3;

    /// <summary>Within a strike a thin line shows the way before it hurts.</summary>
    const float ThinTime = 1.1f, ThinWidth = 0.08f, FullWidth = 0.6f;

    public Transform posDie1, posDie2;
    public SceneObject thunderLine;
    public LineRenderer lrThunder;
    public Collider hurting;

    protected override void OnEnabled() => Run(Live());

    IEnumerator<Wait> Live()
    {
        for (var countActive = 1; ; countActive++)
        {
            lrThunder.Set(posDie1.Position, posDie2.Position);
            lrThunder.Width = ThinWidth;
            hurting.On = false;
            thunderLine.SetActive(true);
            yield return ThinTime;
            lrThunder.DOWidthMultiplier(FullWidth, 0.1f);
            hurting.On = true;
            yield return StrikeTime - ThinTime;
            thunderLine.SetActive(false);
            lrThunder.Count = 0;
            Transform.MoveYTo(Rand.Range(-5f, 2.5f), MoveTime);
            yield return RestTime;
            if (countActive == Strikes)
                break;
        }
        GameManager.Instance?.PlayOneShotExplosion("ExplosionSpecial", posDie1.Position);
        GameManager.Instance?.PlayOneShotExplosion("ExplosionSpecial", posDie2.Position);
        PoolUtils.Despawn(Transform, true);
    }
}
