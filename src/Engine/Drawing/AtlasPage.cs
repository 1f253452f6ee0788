/*
 * Packs pictures into one square texture by keeping a list of free rectangles that do not overlap.
 * A picture comes in by two steps: TryTake cuts a slot from the list, then Put uploads the pixels
 * and tells the picture where it lies. A picture's Texture of 0 means that it has no pixels, so
 * Remove and Empty reset it. Rectangles given back are not joined with their neighbours; only
 * Empty makes the page one whole piece again. Creating, filling and unloading a page need a live
 * graphics context.
 */
using Raylib_cs;

namespace Torvane.Engine;

/// <summary>One large texture and what is still free of it.</summary>
sealed unsafe class AtlasPage
{
    public const int Side = 4096;

    public readonly record struct Slot(int X, int Y, int Width, int Height);

    readonly List<Slot> free = [new(0, 0, Side, Side)];
    readonly HashSet<Picture> pictures = [];

    public AtlasPage()
    {
        Texture = Rlgl.LoadTexture(null, Side, Side, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
    }

    public uint Texture { get; }

    public IReadOnlyCollection<Picture> Pictures => pictures;

    /// <summary>The part of it that is free.</summary>
    public float Room => free.Sum(static slot => (float)slot.Width * slot.Height) / Side / Side;

    /// <summary>
    /// One single free rectangle must hold the square: many small ones do not add up, however large
    /// Room is.
    /// </summary>
    public bool HasRoomFor(int side) => free.Exists(slot => slot.Width >= side && slot.Height >= side);

    /// <summary>Takes the free rectangle that fits most tightly and gives back what it does not need of it.</summary>
    public bool TryTake(int width, int height, out Slot slot)
    {
        slot = default;
        var best = -1;
        var least = int.MaxValue;
        for (var i = 0; i < free.Count; i++)
        {
            var spareWidth = free[i].Width - width;
            var spareHeight = free[i].Height - height;
            // Tightness is the smaller of the two spare sides, so a strip of just the right height
            // wins over a large open area. On a tie the earlier rectangle stays.
            if (spareWidth < 0 || spareHeight < 0 || Math.Min(spareWidth, spareHeight) >= least)
                continue;
            least = Math.Min(spareWidth, spareHeight);
            best = i;
        }
        if (best < 0)
            return false;

        var from = free[best];
        // The order of the list means nothing, so the last entry fills the gap.
        free[best] = free[^1];
        free.RemoveAt(free.Count - 1);
        slot = new(from.X, from.Y, width, height);
        var right = from.Width - width;
        var below = from.Height - height;
        // The longer cut leaves the larger piece whole.
        var wide = right < below;
        // 100 × 50 from an empty page leaves 3996 to the right and 4046 below, so the lower piece
        // gets the full width: 3996 × 50 and 4096 × 4046.
        Give(new(from.X + width, from.Y, right, wide ? height : from.Height));
        Give(new(from.X, from.Y + height, wide ? from.Width : width, below));
        return true;
    }

    public void Put(Picture picture, Slot slot, byte* pixels)
    {
        Rlgl.UpdateTexture(Texture, slot.X, slot.Y, slot.Width, slot.Height, PixelFormat.UncompressedR8G8B8A8, pixels);
        pictures.Add(picture);
        picture.Page = this;
        picture.Slot = slot;
        picture.Texture = Texture;
        // Around each picture lies a rim of one pixel.
        picture.Left = (slot.X + 1f) / Side;
        picture.Top = (slot.Y + 1f) / Side;
        picture.Width = (slot.Width - 2f) / Side;
        picture.Height = (slot.Height - 2f) / Side;
    }

    /// <summary>
    /// Call it once for each Put: a second call would list the same rectangle as free twice, and
    /// later pictures would overlap.
    /// </summary>
    public void Remove(Picture picture)
    {
        pictures.Remove(picture);
        picture.Texture = 0;
        Give(picture.Slot);
    }

    /// <summary>Its pictures have no pixels from now on.</summary>
    public void Empty()
    {
        foreach (var picture in pictures)
            picture.Texture = 0;
        pictures.Clear();
        free.Clear();
        free.Add(new(0, 0, Side, Side));
    }

    public void Unload()
    {
        // First the pictures forget the texture, so that none keeps the number of one that is
        // gone.
        Empty();
        Rlgl.UnloadTexture(Texture);
    }

    void Give(Slot slot)
    {
        // An exact fit leaves strips of no width or height, which must not fill the list.
        if (slot.Width > 0 && slot.Height > 0)
            free.Add(slot);
    }
}
