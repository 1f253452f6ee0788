/*
 * Turns an enemy or a boss prefab into a flat list of textured quads and draws them fitted into a
 * given box. OfEnemy and OfBoss gather the parts, and Of gives each its corners around the
 * picture's pivot. The constructor then measures them all to set middle and scale, which Draw uses
 * in each frame and FaceOfBoss uses to compose a still picture. The order of the parts is the
 * order of drawing, so later ones cover earlier ones.
 */
using System.Numerics;

namespace Torvane;

/// <summary>An enemy or a boss on a screen, drawn as large as its place allows. It breathes, and knows nothing of battles.</summary>
public sealed class Portrait : Element
{
    const float Breath = 0.02f, Flap = 0.16f;
    const float Apart = 1.9f;                     // from the middle, where there are two of them

    /// <summary>
    /// Place carries the quad from its pivot into the figure's space. Near and Far are opposite
    /// corners; Near.X greater than Far.X means mirrored. Flaps is the largest turn in radians,
    /// signed by side, and 0 keeps the part still.
    /// </summary>
    readonly record struct Part(Picture Picture, Matrix3x2 Place, Vector2 Near, Vector2 Far, Color Tint, float Flaps = 0);

    /// <summary>For a silhouette.</summary>
    public Look look;

    Part[] parts = [];
    Vector2 middle;
    float scale;

    Portrait() { }

    Portrait(float width, float height, IEnumerable<Part> parts) : base("Portrait", width, height)
    {
        this.parts = [.. parts];
        // Aggregate throws on an empty sequence, and Draw needs neither middle nor scale without
        // parts.
        if (this.parts.Length == 0)
            return;
        // All four corners are needed, because Place may rotate a part and two of them would no
        // longer span its bounds.
        var corners = this.parts.SelectMany(static part => new Vector2[] { part.Near, part.Far, new(part.Near.X, part.Far.Y), new(part.Far.X, part.Near.Y) }
            .Select(corner => Vector2.Transform(corner, part.Place))).ToArray();
        var (min, max) = (corners.Aggregate(Vector2.Min), corners.Aggregate(Vector2.Max));
        middle = (min + max) / 2;
        // The smaller ratio fits both ways: a figure of 4 by 2 in a box of 250 by 158 gets
        // min(62.5, 79) = 62.5.
        scale = Math.Min(width / (max.X - min.X), height / (max.Y - min.Y));
    }

    /// <param name="kind">As levels call it.</param>
    /// <param name="region">Painted as there; as its pictures are drawn without one.</param>
    internal static Portrait OfEnemy(string kind, float width, float height, Region region = null)
    {
        var (body, wing) = EnemyLooks.Of(kind);
        // The wings come first, so the body covers their roots.
        return new(width, height, [Wing(-1), Wing(1), Of(body, Matrix3x2.Identity, false, Color.White)])
        {
            look = EnemyLooks.ComesEverywhere(body) ? region?.hulls.Plain : null,
        };

        Part Wing(int side) => Of(wing, Matrix3x2.CreateTranslation(EnemyTemplates.wingRoot * new Vector2(side, 1)), side < 0, Color.White) with { Flaps = side * Flap };
    }

    /// <summary>In one picture, as an avatar; null for no boss.</summary>
    public static Picture FaceOfBoss(string path)
    {
        const float Size = 200;
        if (path == null || !Content.Exists(path))
            return null;
        var whole = OfBoss(path, Size, Size);
        // A PicturePart takes one scale, so a stretched part gets the one with equal area: 4 by 1
        // becomes 2. Two mirrorings, by corners and by a negative determinant, cancel out. The
        // angle is read from the matrix's second row, which a mirroring in X leaves alone.
        return whole.parts.Length == 0
            ? null
            : Atlas.Compose("face of " + path, new(Size), Array.ConvertAll(whole.parts, part => new PicturePart(part.Picture.Path, part.Picture.Palette,
            (part.Place.Translation - whole.middle) * whole.scale, MathF.Sqrt(MathF.Abs(part.Place.GetDeterminant())) * whole.scale / SpriteRenderer.PerUnit,
            part.Near.X > part.Far.X != part.Place.GetDeterminant() < 0, MathF.Atan2(-part.Place.M21, part.Place.M22))));
    }

    /// <param name="path">Of its slot, as levels name it.</param>
    public static Portrait OfBoss(string path, float width, float height)
    {
        // A mini-boss hangs in its wave itself.
        var wave = Content.Load(path).Sample;
        var slot = wave.Get<WKBossVariant>();
        var whole = (slot?.prefab ?? wave.Get<BossContainer>()?.prefab)?.Sample ?? wave;
        // Undoes the boss's own place in its prefab, so that parts are measured from the boss and
        // Figure can shift it sideways from 0.
        Matrix3x2.Invert((whole.InChildren<WKBossController>(inactive: true)?.Transform ?? whole.InChildren<BaseBoss>(inactive: true)?.Transform ?? whole.Transform).World,
            out var home);
        var sprites = new List<SpriteRenderer>();
        Collect(whole);
        // OrderBy is stable: sprites of equal Order stay in the order in which Collect met them.
        sprites = [.. sprites.OrderBy(static sprite => sprite.Order)];
        // Any spawnCount above 1 is shown as two figures, the first one tinted.
        return new(width, height,
            slot is { spawnCount: > 1 } ? [.. Figure(-Apart, Color.Hex("#FFB070")), .. Figure(Apart, Color.White)] : Figure(0, Color.White));

        IEnumerable<Part> Figure(float x, Color tint) =>
            sprites.Select(sprite => Of(sprite.Picture,
                Stretch(sprite) * sprite.Transform.World * home * Matrix3x2.CreateTranslation(x, 0), sprite.FlipX, sprite.Color * tint));

        // A sprite with a Size of its own is scaled from its natural one: 4 by 1 over a picture of
        // 2 by 1 units gives (2, 1).
        static Matrix3x2 Stretch(SpriteRenderer sprite) =>
            sprite.Size is { } size ? Matrix3x2.CreateScale(size / (sprite.Picture.Size / SpriteRenderer.PerUnit)) : Matrix3x2.Identity;

        // Lights wait for their turn, and bars are no part of it.
        void Collect(SceneObject part)
        {
            // Returning here leaves out the whole branch, while a sprite refused below still has
            // its children visited.
            if (!part.ActiveSelf || part.Get<WKProgressBar>() != null)
                return;
            if (part.Get<SpriteRenderer>() is { Picture: not null, Color.A: > 0.5f, Look: null or { Additive: 0 } } sprite)
                sprites.Add(sprite);
            foreach (var child in part.Transform)
                Collect(child.Host);
        }
    }

    protected override void Draw(Batch batch)
    {
        // The remainder keeps the number small, as a float would lose the fine steps of the sine
        // after a long run.
        var time = (float)(Time.Real % 3600);
        var breath = 1 + Breath * MathF.Sin(time * 2.4f);
        // Applied from left to right: the figure's middle goes to the origin first, so that it
        // scales and breathes around it and not around its pivot.
        var world = Matrix3x2.CreateTranslation(-middle) * Matrix3x2.CreateScale(scale, scale * breath) * Matrix3x2.CreateTranslation(Rect.Middle) * Transform.World;
        var wings = MathF.Sin(time * 7);
        foreach (var part in parts)
        {
            // The turn comes before Place, while the pivot is still at the origin, so a wing
            // swings around its root by at most 0.16 radians.
            var place = part.Flaps == 0 ? part.Place : Matrix3x2.CreateRotation(part.Flaps * wings) * part.Place;
            batch.Quad(part.Picture, place * world, part.Near, part.Far, part.Tint with { A = part.Tint.A * GroupAlpha }, look);
        }
    }

    /// <summary>
    /// Puts the pivot at the origin. A picture 2 units wide with its pivot at 0.25 spans -0.5 to
    /// 1.5; turned, it spans -1.5 to 0.5 with the X of both corners swapped, which mirrors it.
    /// </summary>
    static Part Of(Picture picture, Matrix3x2 place, bool isTurned, Color tint)
    {
        var size = picture.Size / SpriteRenderer.PerUnit;
        var near = -size * (isTurned ? picture.Pivot with { X = 1 - picture.Pivot.X } : picture.Pivot);
        var far = near + size;
        return isTurned ? new(picture, place, far with { Y = near.Y }, near with { Y = far.Y }, tint) : new(picture, place, near, far, tint);
    }
}
