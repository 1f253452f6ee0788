namespace Torvane;

/// <summary>Comes down from above the view and drifts to and fro under its upper edge, with a gift for who is quick.</summary>
public class GiftBringer : Component
{
    const float Height = 4.2f, ArrivalTime = 0.9f, FarSide = 2.6f, CrossingTime = 1.7f;

    [Template("Pools/XmasEnemyLucky")]
    static SceneObject Make()
    {
        var bringer = EnemyTemplates.Build("XmasEnemyLucky", "gift-bringer", setUp: static enemy => enemy.isLucky = true);
        bringer.Add(new GiftBringer());
        return EnemyTemplates.Heard(bringer);
    }

    protected override void OnEnabled() => Transform.MoveYTo(Height, ArrivalTime).With(Ease.OutCubic).Then(Drift);

    void Drift()
    {
        var side = Rand.Value < 0.5f ? -FarSide : FarSide;
        Transform.MoveXTo(side, CrossingTime / 2).With(Ease.OutSine)
            .Then(() => Transform.MoveXTo(-side, CrossingTime).With(Ease.InOutSine).BackAndForth());
    }
}
