namespace Torvane.Engine;

/// <summary>One of several pictures that <see cref="Atlas.Compose"/> makes into one: where its pivot lies from the middle of the whole, y up.</summary>
/// <param name="Turn">Round its pivot, as of a transform.</param>
public readonly record struct PicturePart(string Path, string Palette = null, Vector2 At = default, float Scale = 1, bool FlipX = false, float Turn = 0);
