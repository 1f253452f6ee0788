namespace Torvane;

/// <summary>
/// What makes a ship itself. Each has a class, which stands in no list: its looks, its sound and its shots are all found from here. How it fires stands
/// beside it, in its part of the <see cref="PlayerController"/>. Places are in units of its pictures, from the middle of the hull; y up.
/// </summary>
abstract class ShipModel(int number)
{
    public const int WingOrder = 2, HullOrder = 3, MergedSkin = 6;

    /// <summary>Of what can be read beside a ship: over its flames.</summary>
    public const int TextOrder = 12;

    /// <summary>In the order of their numbers.</summary>
    public static readonly ShipModel[] All =
    [
        .. typeof(ShipModel).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(ShipModel)))
            .Select(static type => (ShipModel)Activator.CreateInstance(type)).OrderBy(static model => model.Number),
    ];

    /// <summary>From 1. Its pictures are "ships/NUMBER/hull" and "/wing".</summary>
    public int Number => number;

    /// <summary>The root of the right wing.</summary>
    public Vector2 Wing { get; protected init; }

    /// <summary>What it spreads in light when it evolves, and from where.</summary>
    public (string Picture, Vector2 Root) Risen { get => field.Picture == null ? ("wing", Wing) : field; protected init; }

    /// <summary>Where it burns, on the right side; those off the middle have a twin.</summary>
    public Vector2[] Engines { get; protected init; } = [];

    /// <summary>Where it fires, likewise.</summary>
    public Vector2[] Muzzles { get; protected init; } = [];

    /// <summary>
    /// Where costumes hang what they bring: on the right wing (without a place of its own the middle of the wing's picture), behind the glass and at the tip.
    /// </summary>
    public Vector2 Hook { get => field == default ? Wing + Middle("wing") : field; protected init; }
    public Vector2 Spine { get; protected init; } = new(0, -76);
    public Vector2 Tip => new(0, Middle("hull").Y + Atlas.Load($"ships/{Number}/hull").Size.Y / 2);

    /// <summary>Further pictures that always belong to it.</summary>
    public ShipPart[] Extras { get; protected init; } = [];

    /// <summary>The sound of its shots. Those whose skin carries the weapons have one for each of them instead.</summary>
    public string Sound { get; protected init; }

    public float Loudness { get; protected init; } = 1;

    /// <summary>How far each volley of a heavy weapon pushes it back.</summary>
    public float Kick { get; protected init; }

    /// <summary>A factor on all its damage, so that no dearer ship is weaker. The bench "Damage" measures them all.</summary>
    public float Strength { get; protected init; } = 1;

    /// <summary>How many skins are sold; the highest is the best.</summary>
    public int BestSkin { get; protected init; } = ShipSkinTemplates.Skins - 1;

    /// <summary>From this skin on, up to the merged one, it has a part more that fires.</summary>
    public int FirstPart { get; protected init; } = 4;

    /// <summary>What the light of each skin is like: of beams, trails and sparks, which have no pictures of their own for each.</summary>
    public static Color[] SkinLights { get; } = Array.ConvertAll(["#5FDCFF", "#5FA8FF", "#4FF0E0", "#C4ECFF", "#8796FF", "#38E8FF", "#A794FF", "#8CD8FF"],
        Color.Hex);

    protected internal static Look Light { get; } = new() { Additive = 1 };

    /// <summary>Null for a number that no ship has.</summary>
    /// <param name="number">From 1.</param>
    public static ShipModel Of(int number) => Array.Find(All, model => model.Number == number);

    /// <summary>One figure of each ship, by its index.</summary>
    public static T[] Each<T>(Func<ShipModel, T> figure, T missing) =>
        [.. Enumerable.Range(1, GameManager.ShipCount).Select(number => Of(number) is { } model ? figure(model) : missing)];

    public bool HasPart(int skin) => skin >= FirstPart && skin <= MergedSkin;

    /// <summary>Both of a pair, or the one in the middle.</summary>
    public static IEnumerable<Vector2> Twins(Vector2[] places) => places.SelectMany(static at => at.X == 0 ? [at] : new[] { at with { X = -at.X }, at });

    /// <summary>The pictures of the whole ship, from back to front. A costume's come last.</summary>
    /// <param name="palette">Of all that is not the costume's own.</param>
    public IEnumerable<PicturePart> Pictures(string palette, CostumeLook costume = null)
    {
        palette ??= "ship" + Number; // a light of its own, as its shots have
        ShipPart[] parts = [new("wing", Wing, WingOrder), new("hull", default, HullOrder), .. Extras];
        return (from part in parts orderby part.Order from at in Twins([part.At])
                select new PicturePart(costume?.PathOf(this, part.Picture) ?? $"ships/{Number}/{part.Picture}",
                    costume?.Palette ?? (part.Picture == "wing" ? WingPalette(palette, at.X < 0) : palette), at, 1, at.X < 0))
            .Concat(from trinket in costume?.Trinkets ?? []
                    where !trinket.WhenEvolved
                    from at in trinket.Places(this)
                    select new PicturePart(trinket.Path, null, at, trinket.Size));
    }

    /// <summary>The merged skin has a wing of each that it was made of.</summary>
    public string WingPalette(string palette, bool isLeft) =>
        palette != "skin" + MergedSkin ? palette : "skin" + (isLeft ? SkinMerge.FirstOf(Number) : SkinMerge.Other);

    /// <param name="number">Of the skin; the sixth is merged from two others.</param>
    public virtual WKShipSkin NewSkin(int number) => new() { isMerged = number == MergedSkin };

    /// <summary>What a costume does beside its colours and trinkets.</summary>
    /// <param name="own">Shown with the costume.</param>
    public virtual WKShipCostume NewCostume(ShipCostume costume, SceneObject own, SpriteRenderer hull) => new();

    /// <summary>Adds what only this ship does to the clips that all skins share.</summary>
    public virtual void Animate(Animator moves) { }

    /// <summary>Adds to a skin what only this ship, or only this skin, has.</summary>
    public virtual void Dress(ShipParts parts) { }

    /// <summary>The pictures of its shots.</summary>
    public virtual void AddBullets(WKBulletConfig config) { }

    /// <summary>What else its weapon needs in a battle.</summary>
    public virtual void Mount(PlayerController gun) { }

    /// <summary>How a good pilot flies it: how much he prefers a target for what else stands there, in units of the way to it.</summary>
    public virtual float Appeal(Enemy target) => 0;

    /// <summary>Where he stands for his target, if not low below it. For so long nothing can hurt him.</summary>
    public virtual Vector2? Station(Enemy target) => null;

    /// <summary>What he sets off, where that is worth it.</summary>
    public virtual void Act(Enemy target) { }

    /// <summary>The middle of a picture, from its pivot.</summary>
    Vector2 Middle(string picture)
    {
        var drawn = Atlas.Load($"ships/{Number}/{picture}");
        return (new Vector2(0.5f) - drawn.Pivot) * drawn.Size;
    }

    /// <summary>How many others stand about a target.</summary>
    protected static int Company(Enemy target, float halfWidth, float halfHeight)
    {
        var count = -1;
        foreach (var enemy in GameManager.aliveEnemies)
        {
            var off = Vector2.Abs(enemy.centerPos - target.centerPos);
            count += off.X < halfWidth && off.Y < halfHeight ? 1 : 0;
        }
        return count;
    }

    /// <summary>A shot in the colours of all skins.</summary>
    protected internal static Picture[] OfSkins(string shot) =>
        [.. Enumerable.Range(0, ShipSkinTemplates.Skins).Select(skin => Atlas.Find("bullets/" + shot, skin == 0 ? OwnLight(shot) : "skin" + skin))];

    /// <summary>Each ship shoots in a light of its own; a skin shoots in the skin's.</summary>
    static string OwnLight(string shot) => shot.StartsWith("ship", StringComparison.Ordinal) ? shot.Split('-')[0] : null;
}

/// <summary>A picture in a ship's folder. One off the middle has a twin.</summary>
/// <param name="Order">Beside those of the wings and the hull.</param>
readonly record struct ShipPart(string Picture, Vector2 At, int Order);

/// <summary>A skin of a ship while it is put together.</summary>
/// <param name="Number">Of the skin.</param>
/// <param name="Look">All that its clips move.</param>
/// <param name="Body">Hangs on it, and leans into the curves.</param>
/// <param name="Extras">Of the ship; of twins the left one comes first.</param>
sealed record ShipParts(ShipModel Model, WKShipSkin Skin, int Number, SceneObject Look,
    SceneObject Body, SceneObject Left, SceneObject Right, Transform[] Extras)
{
    public string Palette => Number == 0 ? null : "skin" + Number;

    /// <summary>A picture of the ship's folder in the skin's colours, for the caller to hang up. It is hit, flashes and glows with the rest.</summary>
    public SceneObject New(string name, string picture, int order, Vector2 at = default) =>
        new(name, at: at) { new SpriteRenderer($"ships/{Model.Number}/{picture}", Palette) { Order = order, Look = Skin.look } };

    /// <summary>A gun at each side, the left one first, which is seen to fire. On the fifth skin it never quite goes out.</summary>
    /// <param name="at">In the ship's pictures.</param>
    /// <param name="muzzle">How far above that its light is.</param>
    public SceneObject[] AddGuns(string picture, Vector2 at, float muzzle, int order)
    {
        const int LitSkin = 5;
        return [.. ShipModel.Twins([at]).Select(place =>
        {
            var gun = New("Gun", picture, order, place / 100);
            gun.Get<SpriteRenderer>().FlipX = place.X < 0;
            var light = new SpriteRenderer("engine/glow")
            {
                Size = new(0.62f), Color = ShipModel.SkinLights[Number], Look = ShipModel.Light, Order = order + 1,
            };
            gun.Add(new ExtraGun { skin = Skin, light = light, rest = Number == LitSkin ? 0.55f : 0 });
            gun.Add(new SceneObject("[Light]", at: new(0, muzzle / 100)) { light });
            Body.Add(gun);
            return gun;
        })];
    }
}
