/*
 * Draws the backdrop of the campaign map in the map's own coordinates, and passes the map's height
 * on to the star background every frame. The constructor makes one sight per region, still without
 * its world picture. Draw first paints the worlds it is about to show, then lays down the lights,
 * then the worlds, and at the end paints those further ahead. A picture once made is kept in its
 * sight.
 */
namespace Torvane;

/// <summary>What lies behind the map: the light and the world of each region. The further away, the slower it passes.</summary>
sealed class CampaignSky : Element
{
    const float Diameter = 250, WorldDepth = 0.86f, LightDepth = 0.7f, LightSize = 620, Beyond = 900, Ahead = 2000;

    static readonly Look glow = new() { Additive = 1 };

    sealed record Sight(Vector2 Place, Globe Globe, float Size, Color Light, Color OtherLight)
    {
        /// <summary>None until the map comes near.</summary>
        public Picture World { get; set; }
    }

    readonly Sight[] sights;
    readonly StarBackground stars;
    readonly Picture light;

    public CampaignSky(StarBackground stars) : base("Sky", 720, CampaignMap.Height)
    {
        this.stars = stars;
        light = Atlas.Load("engine/glow");
        sights = [.. Enumerable.Range(0, CampaignMap.Regions).Select(region =>
        {
            // Taken from the first level of the region. The size factor below repeats after five
            // regions: 0.8, 0.98, 1.16, 0.89, 1.07.
            var space = Region.OfLevel(region * LevelManager.BossEvery + 1);
            // A region that comes again is seen from nearer or further away.
            return new Sight(CampaignMap.WorldOf(region), space.sights[0].world, 0.8f + region * 7 % 5 * 0.09f, space.light, space.otherLight);
        })];
    }

    protected override void OnFrame() => stars.Lean = new(0, Transform.Position.Y);

    protected override void Draw(Batch batch)
    {
        ref readonly var world = ref Transform.World;
        var middle = Transform.ToLocal(default).Y;
        // Has the same reach as the loop over the worlds, so none drawn there still lacks its
        // picture.
        Paint(middle, Beyond);
        foreach (var sight in sights)
        {
            // A glow reaches LightSize from its centre, so lights count up to 1520 away, worlds up
            // to 900.
            var away = sight.Place.Y - middle;
            if (MathF.Abs(away) > Beyond + LightSize)
                continue;
            Glow(batch, new(sight.Place.X, middle + away * LightDepth), sight.Light);
            Glow(batch, new(-sight.Place.X * 1.4f, middle + (away - 260) * LightDepth), sight.OtherLight);
        }
        // A loop of its own, so that no region's light falls over a neighbour's world.
        foreach (var sight in sights)
        {
            var away = sight.Place.Y - middle;
            if (MathF.Abs(away) > Beyond)
                continue;
            // A world 500 above the middle is drawn 430 above it; the two agree when it reaches
            // the middle.
            var at = new Vector2(sight.Place.X, middle + away * WorldDepth);
            var half = sight.World.Size / 2 * sight.Size;
            batch.Quad(sight.World, world, at - half, at + half, Color.White.Fade(GroupAlpha));
        }
        Paint(middle, Ahead);
    }

    /// <summary>Has the worlds near a place painted, while nobody waits for them.</summary>
    void Paint(float middle, float reach)
    {
        foreach (var sight in sights)
            if (MathF.Abs(sight.Place.Y - middle) <= reach)
                sight.World ??= sight.Globe.Picture(Diameter);
    }

    void Glow(Batch batch, Vector2 at, Color color) =>
        batch.Quad(light, Transform.World, at - new Vector2(LightSize), at + new Vector2(LightSize), color.Fade(0.4f * GroupAlpha), glow);
}
