namespace Torvane;

/// <summary>The boss of level 32: a black flower. It sows the ground below it; when its petals have fallen it closes in rings that have one gap.</summary>
static class Gravebloom
{
    [Template("DataBossCampaign/LevelBoss32-1")]
    static SceneObject Medium() => BossDesign.Slot(32, Design, 1);

    [Template("DataBossCampaign/LevelBoss32-2")]
    static SceneObject Hard() => BossDesign.Slot(32, Design, 2);

    [Template("DataBossCampaign/LevelBoss32-3")]
    static SceneObject Crazy() => BossDesign.Slot(32, Design, 3);

    static BossDesign Design(int difficulty) => new("Gravebloom")
    {
        Light = "#FF5A8A",
        Parts = [.. BodyPlans.Bloom(palette: "night").Select(part => part.Name == "Heart" ? part with { More = () => Basket(3 + difficulty) } : part)],
        Phases =
        [
            [BossAttacks.Aim("Petal"), Sow, BossAttacks.Dust("Petal")],
            [BossAttacks.Gate("Heart").Then(BossAttacks.Gate("Heart", 150)), Sow, BossAttacks.Whirl("Heart")],
        ],
    };

    static BossAttack Sow => BossAttacks.Do("Heart", static hub => hub.owner.InChildren<WKGridThrower>().ThrowObjects()) with { Gesture = Gestures.Swell, Rest = 3.2f };

    static SceneObject Basket(int seeds)
    {
        var thrower = MireTemplates.Throwing(seeds);
        return new("Basket") { thrower, thrower.grid };
    }
}
