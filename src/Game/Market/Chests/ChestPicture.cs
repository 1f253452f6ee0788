/*
 * Draws a chest as body, glow and lid laid over one another, so that light can show between the
 * halves. Assigning Chest loads the pictures for a kind and closes the lid. Tremble then drives
 * the lid and brings up the glow together, and Spring takes the lid over from wherever the shake
 * has left it. They share the lid and the glow, so Close and Spring stop the lid's running tween
 * before they set a new pose.
 */
namespace Torvane;

/// <summary>A large chest whose lid springs open.</summary>
public sealed class ChestPicture : Element
{
    const float Drawn = 400, High = 380;

    static readonly Look light = new() { Additive = 1 };

    public Image body, lid, glow;

    TypeChest chest;

    ChestPicture() { }

    public ChestPicture(float width) : base("Chest", width, width * High / Drawn)
    {
        Add(new Image("chests/normal-body", width, width * High / Drawn).Out(out body));
        Add(new Image("ui/glow", width * 1.1f, width * 0.8f, Ink.Gold.Fade(0)) { Look = light }.At(0, width * 0.06f).Out(out glow));
        // The body's picture only fills the lid until the assignment to Chest below loads the
        // right one.
        Add(new Image("chests/normal-body", width, width * High / Drawn).Out(out lid));
        Chest = TypeChest.NormalChest;
    }

    public TypeChest Chest
    {
        get => chest;
        set
        {
            chest = value;
            // NameOf gives "normal" for GoldenChest, so the golden one is chests/normal-body and
            // chests/normal-lid in another palette.
            var palette = value == TypeChest.GoldenChest ? "golden" : null;
            (body.Picture, lid.Picture) = (Atlas.Load($"chests/{NameOf(value)}-body", palette), Atlas.Load($"chests/{NameOf(value)}-lid", palette));
            Close();
        }
    }

    public static string NameOf(TypeChest chest) => chest switch
    {
        TypeChest.EpicChest => "epic",
        TypeChest.MythicalChest => "mythical",
        TypeChest.MilitaryChest => "gear",
        _ => "normal",
    };

    /// <summary>The light of what is inside.</summary>
    public static Color LightOf(TypeChest chest) => chest switch
    {
        TypeChest.EpicChest => Ink.Purple,
        TypeChest.MythicalChest => Color.Hex("#FF5C8A"),
        TypeChest.MilitaryChest => Ink.Green,
        TypeChest.GoldenChest => Ink.Gold,
        _ => Ink.Cyan,
    };

    public void Close()
    {
        Tweens.Stop(lid.Rect);
        Tweens.Stop(glow);
        (lid.Rect.AnchoredPosition, lid.Transform.LocalRotation, glow.Tint) = (Vector2.Zero, 0, glow.Tint.Fade(0));
    }

    /// <summary>It trembles harder and harder, and light comes through the gap.</summary>
    public void Tremble(float seconds)
    {
        glow.Tint = LightOf(chest).Fade(0);
        glow.FadeTo(0.9f, seconds).With(Ease.InQuad).Unscaled();
        Tweens.Drive(lid.Rect, 0, 1, seconds, Shake).Unscaled();

        void Shake(float part)
        {
            // Squaring part quickens the swing and the last factor widens it. At part 0.5 the sine
            // is about -0.88 and swing -0.44, a turn of -1.5; at part 1 swing is 0.90, a turn of
            // 3.2.
            var swing = MathF.Sin(part * part * 46) * part;
            lid.Transform.LocalRotation = swing * 3.5f;
            lid.Rect.AnchoredPosition = new(swing * 4, part * 12);
        }
    }

    public void Spring()
    {
        // A shake still running would go on writing the lid's position against the move below.
        Tweens.Stop(lid.Rect);
        lid.Rect.AnchoredMoveTo(new Vector2(-Rect.Width * 0.05f, Rect.Height * 0.34f), 0.32f).With(Ease.OutBack).Unscaled();
        lid.Transform.LocalTurnTo(11, 0.32f).With(Ease.OutBack).Unscaled();
    }
}
